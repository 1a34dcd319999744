import { useEffect, useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { combineStrings } from '@/core/strings';
import { reopenKeyboard } from '@/platform/reopenKeyboard';
import { debounceTypedText, dropTypedText, flushTypedText } from '@/ui/base/typedText';
import { useLatest } from '@/ui/base/useLatest';
import { useTimeout } from '@/ui/base/useTimeout';

/** Waits for the screen transition before opening the keyboard. */
const AUTO_FOCUS_DELAY = 500;

/** Android keeps pasted line breaks in a single-line field, where they look like spaces. */
const toSingleLine = (text: string): string => combineStrings(text.split(/[\n\r]+/));

export interface TextFieldOptions {
  autoFocus?: boolean;
  /** The initial value; the field is uncontrolled. */
  defaultValue?: string;
  onBlur?: () => void;
  /** Debounced by `onChangeDelay`, and flushed before any press. */
  onChange?: (text: string) => void;
  onChangeDelay?: number;
  onFocus?: () => void;
}

/**
 * Shared text field logic. The native input is uncontrolled: because `onChange` is debounced, a
 * controlled value would overwrite what the user has typed since.
 */
export function useTextField({
  autoFocus = false,
  defaultValue,
  flushesOnBlur = true,
  isMultiline = false,
  onBlur,
  onChange,
  onChangeDelay = 100,
  onFocus,
}: TextFieldOptions & { flushesOnBlur?: boolean; isMultiline?: boolean }) {
  const input = useRef<TextInputInstance>(null);
  const [initialText, setInitialText] = useState(defaultValue);
  const [hasFocus, setHasFocus] = useState(false);
  const report = useLatest(onChange);

  const focus = () => {
    reopenKeyboard(input.current);
    input.current?.focus();
  };
  useTimeout(focus, autoFocus ? AUTO_FOCUS_DELAY : undefined);
  useEffect(() => () => dropTypedText(input), []);

  /** Empties the field without reporting it. */
  const empty = () => {
    dropTypedText(input);
    input.current?.clear();
    // Until the user types, Android restores the initial text whenever the field is resized.
    setInitialText('');
  };

  return {
    empty,
    hasFocus,
    input,
    clear: () => {
      empty();
      onChange?.('');
    },
    /** Props to spread onto the native input. */
    field: {
      defaultValue: initialText,
      onBlur: () => {
        if (flushesOnBlur) flushTypedText();
        setHasFocus(false);
        onBlur?.();
      },
      onChangeText: (typed: string) => {
        const text = isMultiline ? typed : toSingleLine(typed);
        debounceTypedText(input, () => report.current?.(text), onChangeDelay);
      },
      onFocus: () => {
        setHasFocus(true);
        onFocus?.();
      },
      // Android does this by itself only from version 10 on.
      onPress: () => reopenKeyboard(input.current),
    },
  };
}
