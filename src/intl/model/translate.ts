import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';
import { lookUp } from './dictionary';
import { type PlaceholderValues, readText, type Stringifier, stringifiers } from './stringifiers';

/** Strings and elements in reading order, to be used as the children of one `Text`. */
export type TextParts = readonly ReactNode[];

/** A string, or `TextParts` if any value is an element such as a link. */
export type Filled<Values> =
  Extract<Values[keyof Values], ReactElement> extends never ? string : TextParts;

type NoValues = Readonly<Record<string, never>>;

// A digits-only name is a price ("$20"), not a placeholder.
const TRANSLATION_PLACEHOLDER_REGEX = /\{\$([^}]+)\}|\$(?!\d+\b)(\w+)/g;

/** Guards against translations that refer back to themselves. */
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

/** Flattens a value into strings and elements. Falsy values, functions and objects are dropped. */
function getParts(value: unknown): (string | ReactElement)[] {
  if (!value || typeof value === 'function') return [];
  if (Array.isArray(value)) return value.flatMap(getParts);
  if (isValidElement(value)) return [value];
  return typeof value === 'object' ? [] : [String(value)];
}

/**
 * Fills "{$name}", "$name" and, for raw server values, "{$name,stringifier,option}". Falsy values,
 * including 0, render as nothing, so pass counts as strings.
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
  // `toArray` assigns the keys that React requires.
  return parts.some(isValidElement) ? Children.toArray(parts) : parts.join('');
}

/** Looks up `key` in the current language and fills its placeholders. */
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
