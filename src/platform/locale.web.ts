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

/** For screen readers, hyphenation and the browser's offer to translate the page. */
export function setPageLanguage(tag: string): void {
  document.documentElement.lang = tag;
}

export function subscribeToLocale(listener: () => void): () => void {
  window.addEventListener('languagechange', listener);
  return () => window.removeEventListener('languagechange', listener);
}
