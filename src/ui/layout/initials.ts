import { getTextWithoutEmoji } from '@/core/strings';

const COLORS = [
  ['Red', 'AÄÀÁÂÃÅÆFKĶPQZŹŻŽ'],
  ['Aquamarine', 'BGĜĞĠĢLĹĻĽŁUÜÙÚÛŨŪŬŮŰŲV'],
  ['Green', 'CÇĆĈĊHĤĦMRŔŖŘWŴ'],
  ['Yellow', 'DĎĐIÌÍÎÏĨĪĬĮİNÑŃŅŇŊSŚŜŞŠX'],
] as const;

export type InitialsColor = (typeof COLORS)[number][0] | 'Blue';

/** The first letters of the first and the last word: "Anna Maria Berg" gives "AB". */
export function getInitials(name: string): string {
  const words = getTextWithoutEmoji(name.normalize()).split(' ').filter(Boolean);
  const ends = words.length > 1 ? [words[0], words.at(-1)] : words;
  return ends.map((word) => [...(word ?? '')][0]).join('');
}

/** Derived from the first letter, so that a person always gets the same colour. */
export function getInitialsColor(initials: string): InitialsColor {
  const letter = [...initials][0]?.toUpperCase();
  return COLORS.find(([, letters]) => letter && letters.includes(letter))?.[0] ?? 'Blue';
}
