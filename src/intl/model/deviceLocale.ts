import { getLanguageTag, getNumberSeparators, type NumberSeparators } from '@/platform/locale';
import { getCurrentLocale } from './dictionary';
import { DEFAULT_NUMBER_FORMAT } from './formats';
import { DEFAULT_LOCALE, LOCALES, type Locale, memoizedLocaleSanitizer } from './locales';

export const getPrimaryDeviceLocaleLanguageTag = (): string => getLanguageTag() || DEFAULT_LOCALE;

/** The supported locale closest to the device's. */
export const getDeviceLocale = (): Locale =>
  memoizedLocaleSanitizer(getPrimaryDeviceLocaleLanguageTag(), LOCALES);

export const getDeviceNumberFormatSettings = (): NumberSeparators =>
  getNumberSeparators() ?? {
    decimalSeparator: DEFAULT_NUMBER_FORMAT.separator,
    groupingSeparator: DEFAULT_NUMBER_FORMAT.delimiter,
  };

/** The supported locale closest to `tag`, or to the device's locale if there is no tag. */
export const getLocale = (tag: unknown): Locale =>
  typeof tag === 'string' && tag ? memoizedLocaleSanitizer(tag, LOCALES) : getDeviceLocale();

const LOCALES_FOR_URL =
  'cs_cz da_dk de_at de_ch de_de en_au en_gb en_ie en_nz en_us en_za es_cl es_es es_mx fr_be fr_ch fr_fr it_ch it_it nl_be nl_nl pl_pl pt_pt sv_se'.split(
    ' ',
  );

/** The locale segment used in website URLs. */
export function getLocaleForURL(): string {
  const code = getCurrentLocale().replace('-', '_').toLowerCase();
  return LOCALES_FOR_URL.includes(code) ? code : 'en_gb';
}
