import type { NumberSeparators } from './locale';

export const getLanguageTag = (): string | undefined =>
  navigator.languages[0] ?? navigator.language;

export function getNumberSeparators(): NumberSeparators | undefined {
  try {
    const parts = new Intl.NumberFormat(getLanguageTag()).formatToParts(12345.6);
    const find = (type: string) => parts.find((part) => part.type === type)?.value ?? '';
    return { decimalSeparator: find('decimal'), groupingSeparator: find('group') };
  } catch {
    return undefined;
  }
}

export function subscribeToLocale(listener: () => void): () => void {
  window.addEventListener('languagechange', listener);
  return () => window.removeEventListener('languagechange', listener);
}
