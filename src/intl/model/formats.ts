import type { Locale } from './locales';

/** Patterns use the tokens DD, MM, YYYY and LT (the locale's time format). */
export const DATE_FORMATS: Readonly<Record<Locale, string>> = {
  'cs-CZ': 'DD.MM.YYYY',
  'da-DK': 'DD/MM/YYYY',
  'de-DE': 'DD.MM.YYYY',
  'en-GB': 'DD/MM/YYYY',
  'en-US': 'MM/DD/YYYY',
  'es-ES': 'DD/MM/YYYY',
  'fr-FR': 'DD/MM/YYYY',
  'hu-HU': 'YYYY. MM. DD.',
  'it-IT': 'DD/MM/YYYY',
  'nl-NL': 'DD-MM-YYYY',
  'pl-PL': 'DD.MM.YYYY',
  'pt-PT': 'DD/MM/YYYY',
  'sv-SE': 'YYYY-MM-DD',
};

/** For dates of the current year. */
export const SHORT_DATE_FORMATS: Readonly<Record<Locale, string>> = {
  'cs-CZ': 'DD.MM.',
  'da-DK': 'DD/MM',
  'de-DE': 'DD.MM.',
  'en-GB': 'DD/MM',
  'en-US': 'MM/DD',
  'es-ES': 'DD/MM',
  'fr-FR': 'DD/MM',
  'hu-HU': 'MM. DD.',
  'it-IT': 'DD/MM',
  'nl-NL': 'DD-MM',
  'pl-PL': 'DD.MM.',
  'pt-PT': 'DD/MM',
  'sv-SE': 'MM-DD',
};

export const DEFAULT_TIME_FORMAT = 'LT';

/** Each locale's time format. */
export const CLOCKS: Readonly<Record<Locale, 'HH:mm' | 'H:mm' | 'h:mm A'>> = {
  'cs-CZ': 'H:mm',
  'da-DK': 'HH:mm',
  'de-DE': 'HH:mm',
  'en-GB': 'HH:mm',
  'en-US': 'h:mm A',
  'es-ES': 'H:mm',
  'fr-FR': 'HH:mm',
  'hu-HU': 'H:mm',
  'it-IT': 'HH:mm',
  'nl-NL': 'HH:mm',
  'pl-PL': 'HH:mm',
  'pt-PT': 'HH:mm',
  'sv-SE': 'HH:mm',
};

export interface NumberFormat {
  /** The thousands separator. */
  delimiter: string;
  /** The number of decimal places. */
  precision: number;
  /** The decimal separator. */
  separator: string;
  strip_insignificant_zeros: boolean;
}

export const DEFAULT_NUMBER_FORMAT: NumberFormat = {
  delimiter: ',',
  precision: 0,
  separator: '.',
  strip_insignificant_zeros: true,
};
