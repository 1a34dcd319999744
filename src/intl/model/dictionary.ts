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

/** Sets the language that the app speaks from now on, and its texts. */
export function configureI18n(dictionary: Dictionary): void {
  current = dictionary;
}

export const getCurrentLocale = (): Locale => current.locale;

const find = (table: TranslationTable | undefined, key: string): string | undefined =>
  table && Object.hasOwn(table, key) ? table[key] : undefined;

/**
 * The text as it is stored, placeholders and all. What the fetched table lacks is taken from the
 * app's own; and while a new language's table cannot be had, the last one's says more than a key.
 */
export const lookUp = (key: string): string =>
  find(current.translations[current.locale], key) ??
  find(DEFAULT_TRANSLATIONS[current.locale], key) ??
  find(Object.values(current.translations)[0], key) ??
  `### ${key} ###`;
