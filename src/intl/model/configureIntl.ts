import { setPageLanguage } from '@/platform/locale';
import { configureUnits, type UnitSettings } from './currentUnits';
import type { Translations } from './defaultTranslations';
import { configureI18n } from './dictionary';
import { configureMoment } from './moments';
import { notifyIntlChange } from './revision';

export interface IntlSettings extends UnitSettings {
  translations?: Translations;
}

const NO_TRANSLATIONS: Translations = {};

let last: { summary?: string; translations?: Translations } = {};

/**
 * Sets the app's locale, translations, units and formats, and re-renders consumers if anything
 * changed. That includes the day, because today's times are shown without a date, and the time zone.
 */
export function configureIntl({ translations = NO_TRANSLATIONS, ...settings }: IntlSettings): void {
  const summary = JSON.stringify([settings, new Date().setHours(0, 0, 0, 0)]);
  if (summary === last.summary && translations === last.translations) return;
  last = { summary, translations };
  configureI18n({ locale: settings.locale, translations });
  configureMoment(settings);
  configureUnits(settings);
  setPageLanguage(settings.locale);
  notifyIntlChange();
}
