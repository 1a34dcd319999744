import { isValidString } from '@/core/strings';
import { isIos } from './device';

/** The trunk prefix in "+49 (0) 30 …" is not dialled after a country code. */
const omitOptionalParts = (text: string): string => text.replace('(0)', '');

/** A label or a bracket may come first, and in numbers copied from contacts an invisible character. */
const startsWithPlusSign = (text: string): boolean => /^\D*\+/.test(text);

/** The number to dial: digits only, with a leading "+" if it is international. */
export function getPhoneNumber(text: string | null | undefined): string {
  if (!isValidString(text)) return '';
  const number = omitOptionalParts(text);
  return `${startsWithPlusSign(number) ? '+' : ''}${number.replace(/\D/g, '')}`;
}

export function getPhoneUrl(text: string | null | undefined): string {
  const number = getPhoneNumber(text);
  return number && `${isIos() ? 'tel://' : 'tel:'}${number}`;
}
