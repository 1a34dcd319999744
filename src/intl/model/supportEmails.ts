import { isProduction } from '@/core/config';
import { Q_VEXA_THEME } from '@/theme/themes';
import { getPrimaryDeviceLocaleLanguageTag } from './deviceLocale';

/** The support desk for each device locale. */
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

/** Email addresses by desk, from a JSON environment variable. */
const ADDRESSES: Readonly<Record<string, string>> = JSON.parse(
  process.env.EXPO_PUBLIC_SUPPORT_EMAILS || '{}',
);

const getAddress = (desk: string): string =>
  ADDRESSES[desk] ?? (isProduction() ? '' : `support-${desk.toLowerCase()}@rovanta.example`);

/** The support address for the edition's theme and the device locale. */
export const getSupportEmail = (theme?: string): string =>
  getAddress(
    // This edition has its own support desk.
    theme === Q_VEXA_THEME ? theme : (DESKS[getPrimaryDeviceLocaleLanguageTag()] ?? DEFAULT_DESK),
  );
