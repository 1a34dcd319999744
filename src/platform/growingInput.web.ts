import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { TextInputInstance } from 'react-native';

/** Firefox and older iPhones do not support it. */
const GROWS_BY_STYLE = CSS.supports('field-sizing', 'content');

export const growingInputStyle = {
  fieldSizing: 'content',
  // An iPhone zooms in on a field with smaller text when it gets the focus.
  ...(matchMedia('(pointer: coarse)').matches && { fontSize: 16, lineHeight: 21 }),
};

/** Returns the ref for a multiline input that grows with its text. Also give it `growingInputStyle`. */
export function useGrowingInput(): RefObject<TextInputInstance | null> {
  const input = useRef<TextInputInstance>(null);
  useLayoutEffect(() => {
    if (GROWS_BY_STYLE || !(input.current instanceof HTMLElement)) return;
    input.current.style.height = 'auto';
    input.current.style.height = `${input.current.scrollHeight}px`;
  });
  return input;
}
