import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import 'dayjs/locale/cs';
import 'dayjs/locale/da';
import 'dayjs/locale/de';
import 'dayjs/locale/en-gb';
import 'dayjs/locale/es';
import 'dayjs/locale/fr';
import 'dayjs/locale/hu';
import 'dayjs/locale/it';
import 'dayjs/locale/nl';
import 'dayjs/locale/pl';
import 'dayjs/locale/pt';
import 'dayjs/locale/sv';
import isoWeek from 'dayjs/plugin/isoWeek';
import localeData from 'dayjs/plugin/localeData';
import { getTimeInMs } from './dates';
import { DEFAULT_LOCALE, isValidLocale, type Locale } from './locales';

dayjs.extend(isoWeek);
dayjs.extend(localeData);

/** A date for calendar arithmetic that stays correct across DST changes. */
export type Moment = Dayjs;
export type MomentInput = ConfigType;
export const toMoment = (value?: MomentInput): Moment =>
  dayjs(typeof value === 'string' ? getTimeInMs(value) : value);

const LOCALES_TO_MOMENT_LOCALES_MAPPING: Readonly<Record<Locale, string>> = {
  'cs-CZ': 'cs',
  'da-DK': 'da',
  'de-DE': 'de',
  'en-GB': 'en-gb',
  'en-US': 'en',
  'es-ES': 'es',
  'fr-FR': 'fr',
  'hu-HU': 'hu',
  'it-IT': 'it',
  'nl-NL': 'nl',
  'pl-PL': 'pl',
  'pt-PT': 'pt',
  'sv-SE': 'sv',
};

export const getMomentLocale = (locale: unknown): string =>
  LOCALES_TO_MOMENT_LOCALES_MAPPING[isValidLocale(locale) ? locale : DEFAULT_LOCALE];

/** The current time, with the locale's day and month names and first weekday. */
export const getMomentForLocale = (locale: unknown): Moment =>
  dayjs().locale(getMomentLocale(locale));

/** Sets the default locale for new moments. */
export const configureMoment = ({ locale }: { locale: Locale }): void => {
  dayjs.locale(getMomentLocale(locale));
};
