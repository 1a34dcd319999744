/*
 * Lists the supported countries and derives their names in both languages from the runtime's own
 * locale data. Each code is turned into a translation key, and the resulting pairs have the same
 * shape as the handwritten texts. Supporting another country therefore takes only a new code in
 * the list.
 */
import type { Texts } from './types.ts';

/** The supported countries, as ISO 3166 codes. */
// biome-ignore format: one per line would be too long
export const countryCodes = [
  'AD', 'AL', 'AT', 'BA', 'BE', 'BG', 'BY', 'CA', 'CH', 'CY', 'CZ', 'DE', 'DK', 'EE', 'ES',
  'FI', 'FR', 'GB', 'GR', 'HR', 'HU', 'IE', 'IS', 'IT', 'LI', 'LT', 'LU', 'LV', 'MC', 'MD',
  'ME', 'MK', 'MT', 'NL', 'NO', 'PL', 'PT', 'RO', 'RS', 'SE', 'SI', 'SK', 'SM', 'TR', 'UA',
  'US', 'VA', 'XK',
];

/**
 * Turns 'DE' into 'rv_country_de'. The table below is built with the same function, so using it
 * for lookups keeps the two in step.
 */
export const getCountryStringCode = (isoCode: string) => `rv_country_${isoCode.toLowerCase()}`;

/**
 * The wording comes from the locale data of the runtime, so a name can change with a different
 * runtime without any change here.
 */
const english = new Intl.DisplayNames('en-GB', { type: 'region' });
const german = new Intl.DisplayNames('de-DE', { type: 'region' });

/**
 * Where the runtime knows no name for a code, the code itself serves as the text in both
 * languages. A malformed code makes `of` throw while the module loads.
 */
export const countryTexts: Texts = Object.fromEntries(
  countryCodes.map((code) => [
    getCountryStringCode(code),
    [english.of(code) ?? code, german.of(code) ?? code],
  ]),
);
