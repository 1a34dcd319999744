import { isNumber } from './numbers';

export const isString = (value: unknown): value is string => typeof value === 'string';

/** A non-empty string. */
export function isValidString(value: unknown): value is string {
  return typeof value === 'string' && value !== '';
}

/** Joins non-empty strings and numbers, skipping everything else. */
export const combineStrings = (parts: readonly unknown[], separator = ' '): string =>
  parts.filter((part) => isValidString(part) || isNumber(part)).join(separator);

export const capitalizeFirstLetter = (text: string): string =>
  text.charAt(0).toUpperCase() + text.slice(1);

export const stringStartsOrEndsWithSpace = (text: string): boolean => /^ | $/.test(text);

// Keeps line breaks, and the zero-width joiners that compound emojis need.
const HIDDEN_CHARACTERS = /(?![\n\u200d])[\p{Cc}\p{Cf}]/gu;

/** Strips control and formatting characters, which would render as gaps or boxes. */
export const replaceHiddenChars = (text: string): string => text.replace(HIDDEN_CHARACTERS, '');

/** iPhones type curly quotes for an apostrophe; which ones depends on the language. */
export const straightenQuotes = (text: string): string => text.replace(/[‘’‚]/g, "'");

const EMOJI =
  /\p{Extended_Pictographic}|\p{Emoji_Modifier}|\p{Regional_Indicator}|[\u200d\ufe0f\u20e3]/gu;

export const getTextWithoutEmoji = (text: string): string => text.replace(EMOJI, '');
