import { findAppTranslation } from './appTranslations';
import {
  DEFAULT_TRANSLATIONS,
  type Translations,
  type TranslationTable,
} from './defaultTranslations';
import { DEFAULT_LOCALE, type Locale } from './locales';

interface Dictionary {
  locale: Locale;
  translations: Translations;
}

let current: Dictionary = { locale: DEFAULT_LOCALE, translations: DEFAULT_TRANSLATIONS };

export function configureI18n(dictionary: Dictionary): void {
  current = dictionary;
}

export const getCurrentLocale = (): Locale => current.locale;

const find = (table: TranslationTable | undefined, key: string): string | undefined =>
  table && Object.hasOwn(table, key) ? table[key] : undefined;

/**
 * Returns the raw translation, with placeholders unfilled. Falls back to the built-in tables, then
 * to the previous language's table (while the new one is unavailable), then to the key.
 */
export const lookUp = (key: string): string =>
  find(current.translations[current.locale], key) ??
  find(DEFAULT_TRANSLATIONS[current.locale], key) ??
  findAppTranslation(key, current.locale) ??
  find(Object.values(current.translations)[0], key) ??
  `### ${key} ###`;
