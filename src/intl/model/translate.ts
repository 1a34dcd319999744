import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';
import { lookUp } from './dictionary';
import { type PlaceholderValues, readText, type Stringifier, stringifiers } from './stringifiers';

/** Texts and components in reading order: the children of one `Text`. */
export type TextParts = readonly ReactNode[];

/** A text; its parts when one of the values is a component, such as a link. */
export type Filled<Values> =
  Extract<Values[keyof Values], ReactElement> extends never ? string : TextParts;

type NoValues = Readonly<Record<string, never>>;

// A name of digits alone is an amount: messages say "$20".
const TRANSLATION_PLACEHOLDER_REGEX = /\{\$([^}]+)\}|\$(?!\d+\b)(\w+)/g;

/** The keys being filled. A text that leads back to one of them would never end. */
const keysInProgress: string[] = [];

const allStringifiers: Readonly<Record<string, Stringifier>> = {
  ...stringifiers,
  direction: (name, _, values) => {
    const direction = readText(values, name);
    return direction && translate(`rv_direction_${direction}`);
  },
  stringcode: (name, _, values) => {
    const key = readText(values, name);
    return keysInProgress.includes(key) ? '' : key && translate(key, values);
  },
};

function getValue(placeholder: string, values: PlaceholderValues): unknown {
  const [name = '', stringifier, option] = placeholder.split(',');
  if (!stringifier) return Object.hasOwn(values, name) ? values[name] : undefined;
  return Object.hasOwn(allStringifiers, stringifier)
    ? allStringifiers[stringifier]?.(name, option, values)
    : undefined;
}

/** A value as parts of a text. A missing one and a record, which no text can show, give none. */
function getParts(value: unknown): (string | ReactElement)[] {
  if (!value || typeof value === 'function') return [];
  if (Array.isArray(value)) return value.flatMap(getParts);
  if (isValidElement(value)) return [value];
  return typeof value === 'object' ? [] : [String(value)];
}

/**
 * Fills the placeholders of a text: "{$name}", "$name", and "{$name,stringifier,option}" for raw
 * values of the service. A missing value, also the number 0, leaves nothing; pass a count as text.
 */
export function replacePlaceholders<Values extends PlaceholderValues = NoValues>(
  text: string | null | undefined,
  values?: Values | null,
): Filled<Values>;
export function replacePlaceholders(
  text: string | null | undefined,
  values?: PlaceholderValues | null,
): string | TextParts {
  if (!text?.includes('$')) return text ?? '';
  const parts: (string | ReactElement)[] = [];
  let end = 0;
  for (const match of text.matchAll(TRANSLATION_PLACEHOLDER_REGEX)) {
    parts.push(text.slice(end, match.index));
    if (values) parts.push(...getParts(getValue(match[1] ?? match[2] ?? '', values)));
    end = match.index + match[0].length;
  }
  parts.push(text.slice(end));
  // Components in a list need keys, and `toArray` gives them.
  return parts.some(isValidElement) ? Children.toArray(parts) : parts.join('');
}

/** The text of a key in the app's language, its placeholders filled. */
export function translate<Values extends PlaceholderValues = NoValues>(
  key: string,
  values?: Values | null,
): Filled<Values> {
  keysInProgress.push(key);
  try {
    return replacePlaceholders(lookUp(key), values);
  } finally {
    keysInProgress.pop();
  }
}
