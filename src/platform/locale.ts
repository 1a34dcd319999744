import { getLocales, type Locale } from 'expo-localization';
import { AppState } from 'react-native';

export interface NumberSeparators {
  decimalSeparator: string;
  groupingSeparator: string;
}

function getPreferredLocale(): Partial<Locale> {
  try {
    return getLocales()[0] ?? {};
  } catch {
    return {};
  }
}

/** The user's preferred language, such as "de-AT". */
export const getLanguageTag = (): string | undefined => getPreferredLocale().languageTag;

/** The device's decimal and grouping separators. */
export function getNumberSeparators(): NumberSeparators | undefined {
  const { decimalSeparator, digitGroupingSeparator } = getPreferredLocale();
  return decimalSeparator
    ? { decimalSeparator, groupingSeparator: digitGroupingSeparator ?? '' }
    : undefined;
}

/** Only browsers have to be told. */
export function setPageLanguage(_tag: string): void {}

const describe = (): string => JSON.stringify([getLanguageTag(), getNumberSeparators()]);

/**
 * Calls the listener when the language or the separators change. Returns an unsubscribe function.
 */
export function subscribeToLocale(listener: () => void): () => void {
  let known = describe();
  // They are changed in the system settings, so check whenever the app becomes active.
  const subscription = AppState.addEventListener('change', (state) => {
    if (state !== 'active' || describe() === known) return;
    known = describe();
    listener();
  });
  return () => subscription.remove();
}
