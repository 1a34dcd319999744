import { accepted, only } from '../core/query.ts';
import { defineResource } from '../core/resource.ts';
import texts from '../data/texts.ts';

/** Locales without their own translations fall back to English. */
const LOCALES = [
  'cs-CZ',
  'da-DK',
  'de-DE',
  'en-GB',
  'en-US',
  'es-ES',
  'fr-FR',
  'hu-HU',
  'it-IT',
  'nl-NL',
  'pl-PL',
  'pt-PT',
  'sv-SE',
];

/** One record per locale, so that each has its own ETag and modification time. */
export const translations = defineResource({
  name: 'translations',
  key: 'locale',
  filters: { contextCode: only('CORVELLO'), locale: accepted },
  records: () =>
    LOCALES.map((locale) => ({ locale, texts: texts[locale === 'de-DE' ? 'de-DE' : 'en-GB'] })),
  pick: ({ query }) => query.locale?.[0] ?? 'en-GB',
  present: ({ texts }) =>
    Object.entries(Object(texts)).map(([stringCode, translation]) => ({ stringCode, translation })),
});
