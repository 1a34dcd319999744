import { getLocales, type Locale } from 'expo-localization';
import { AppState } from 'react-native';

export interface NumberMarks {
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

/** The language that the user prefers, as the device names it ("de-AT"). */
export const getLanguageTag = (): string | undefined => getPreferredLocale().languageTag;

/** The marks with which the device writes numbers. */
export function getNumberMarks(): NumberMarks | undefined {
  const { decimalSeparator, digitGroupingSeparator } = getPreferredLocale();
  return decimalSeparator
    ? { decimalSeparator, groupingSeparator: digitGroupingSeparator ?? '' }
    : undefined;
}

const describe = (): string => JSON.stringify([getLanguageTag(), getNumberMarks()]);

/** Calls when the device's language or number marks have changed; the result ends it. */
export function subscribeToLocale(listener: () => void): () => void {
  let known = describe();
  // The user changes them in the device's settings, so the app learns it when he comes back.
  const subscription = AppState.addEventListener('change', (state) => {
    if (state !== 'active' || describe() === known) return;
    known = describe();
    listener();
  });
  return () => subscription.remove();
}
