import { lruMemoize } from 'reselect';
import type { ValueOf } from '@/core/types';

/** The supported locales. A language's first entry is the fallback for its other regions. */
export const AVAILABLE_LOCALES = {
  CS_CZ: 'cs-CZ',
  DA_DK: 'da-DK',
  DE_DE: 'de-DE',
  EN_GB: 'en-GB',
  EN_US: 'en-US',
  ES_ES: 'es-ES',
  FR_FR: 'fr-FR',
  HU_HU: 'hu-HU',
  IT_IT: 'it-IT',
  NL_NL: 'nl-NL',
  PL_PL: 'pl-PL',
  PT_PT: 'pt-PT',
  SV_SE: 'sv-SE',
} as const;
export type Locale = ValueOf<typeof AVAILABLE_LOCALES>;

export const LOCALES: readonly Locale[] = Object.values(AVAILABLE_LOCALES);
export const DEFAULT_LOCALE = AVAILABLE_LOCALES.EN_GB;

const IMPERIAL_LOCALES: readonly Locale[] = [AVAILABLE_LOCALES.EN_GB, AVAILABLE_LOCALES.EN_US];

export const isValidLocale = (locale: unknown): locale is Locale =>
  LOCALES.some((available) => available === locale);

export const doesLocaleUseMetricSystem = (locale: unknown): boolean =>
  isValidLocale(locale) && !IMPERIAL_LOCALES.includes(locale);

const TAG = /^([a-z]{2})(?:[_-]([a-z]{2}))?/;

function readTag(tag: string): { language?: string; region?: string } {
  const [, language, region] = TAG.exec(tag.toLowerCase()) ?? [];
  return { language, region };
}

/** The closest available tag: the same language and region, or else the language's first entry. */
export function localeSanitizer<Tag extends string = typeof DEFAULT_LOCALE>(
  tag: unknown,
  available: readonly Tag[] = [],
): Tag | typeof DEFAULT_LOCALE {
  if (typeof tag !== 'string') return DEFAULT_LOCALE;
  const wanted = readTag(tag);
  // Catalan is not supported; Spanish is the best fallback for its speakers.
  const language = wanted.language === 'ca' ? 'es' : wanted.language;
  if (!language) return DEFAULT_LOCALE;
  const related = available.filter((entry) => readTag(entry).language === language);
  return (
    related.find((entry) => readTag(entry).region === wanted.region) ?? related[0] ?? DEFAULT_LOCALE
  );
}

export const memoizedLocaleSanitizer = lruMemoize(localeSanitizer);
