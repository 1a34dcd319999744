import { isProduction } from '@/core/config';
import { Q_VEXA_THEME } from '@/theme/themes';
import { getPrimaryDeviceLocaleLanguageTag } from './deviceLocale';

/** The support desk that answers a device's language. */
const DESKS: Readonly<Record<string, string>> = {
  'cs-CZ': 'cz',
  'da-DK': 'dk',
  'de-AT': 'at',
  'de-CH': 'de',
  'de-DE': 'de',
  'de-LU': 'de',
  'en-GB': 'uk',
  'en-IE': 'ie',
  'en-US': 'us',
  'en-ZA': 'za',
  'es-CL': 'cl',
  'es-ES': 'es',
  'es-MX': 'mx',
  'fr-BE': 'be',
  'fr-CH': 'fr',
  'fr-FR': 'fr',
  'fr-LU': 'fr',
  'hu-HU': 'uk',
  'it-CH': 'it',
  'it-IT': 'it',
  'nl-BE': 'be',
  'nl-NL': 'nl',
  'pl-PL': 'pl',
  'pt-PT': 'pt',
  'sv-SE': 'se',
};
const DEFAULT_DESK = 'uk';

/** Desk to address, as JSON. */
const ADDRESSES: Readonly<Record<string, string>> = JSON.parse(
  process.env.EXPO_PUBLIC_SUPPORT_EMAILS || '{}',
);

const getAddress = (desk: string): string =>
  ADDRESSES[desk] ?? (isProduction() ? '' : `support-${desk.toLowerCase()}@rovanta.example`);

/** Whom the user writes to, by the theme of his edition and the language of his device. */
export const getSupportEmail = (theme?: string): string =>
  getAddress(
    // This edition of the app has a desk of its own.
    theme === Q_VEXA_THEME ? theme : (DESKS[getPrimaryDeviceLocaleLanguageTag()] ?? DEFAULT_DESK),
  );
