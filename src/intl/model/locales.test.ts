/*
 * Checks how raw language tags resolve to available ones, against both the app's own list and a
 * list given by the caller.
 */
import { LOCALES, localeSanitizer } from './locales';

test.each([
  ['de_AT', 'de-DE'],
  ['EN-us', 'en-US'],
  ['en-AU', 'en-GB'],
  ['pt-BR', 'pt-PT'],
  ['ca-ES', 'es-ES'],
  ['es-419', 'es-ES'],
  ['sv', 'sv-SE'],
  ['zh-Hant-TW', 'en-GB'],
  ['', 'en-GB'],
  [42, 'en-GB'],
  [null, 'en-GB'],
])('%j resolves to %s', (tag, locale) => {
  expect(localeSanitizer(tag, LOCALES)).toBe(locale);
});

test('picks from the given locales', () => {
  // Order matters: en-IE has no entry, so it takes en-GB, the first English one. Catalan is read
  // as Spanish even though this list contains ca-ES.
  const geocoder = ['ca-ES', 'en-GB', 'en-AU', 'es-ES', 'pt-PT', 'pt-BR'] as const;
  const results = ['pt-BR', 'en-IE', 'ca-ES', 'de-DE'].map((tag) => localeSanitizer(tag, geocoder));
  expect(results).toEqual(['pt-BR', 'en-GB', 'es-ES', 'en-GB']);
});
