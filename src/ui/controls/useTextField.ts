import { useEffect, useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { debounceTypedText, dropTypedText, flushTypedText } from '@/ui/base/typedText';
import { useLatest } from '@/ui/base/useLatest';
import { useTimeout } from '@/ui/base/useTimeout';

/** The keyboard comes up when the screen has slid in. */
const AUTO_FOCUS_DELAY = 500;

export interface TextFieldOptions {
  autoFocus?: boolean;
  /** The text at first; from then on the field has its own. */
  defaultValue?: string;
  onBlur?: () => void;
  /** Gets the whole text once typing has paused, and at the latest before anything is pressed. */
  onChange?: (text: string) => void;
  onChangeDelay?: number;
  onFocus?: () => void;
}

/**
 * What the text fields have in common. The native field keeps the text: an owner who hears of it
 * only after a pause must not set it back meanwhile.
 */
export function useTextField({
  autoFocus = false,
  defaultValue,
  onBlur,
  onChange,
  onChangeDelay = 100,
  onFocus,
}: TextFieldOptions) {
  const input = useRef<TextInputInstance>(null);
  const [initialText] = useState(defaultValue);
  const [hasFocus, setHasFocus] = useState(false);
  const report = useLatest(onChange);

  useTimeout(() => input.current?.focus(), autoFocus ? AUTO_FOCUS_DELAY : undefined);
  useEffect(() => () => dropTypedText(input), []);

  return {
    hasFocus,
    input,
    clear: () => {
      dropTypedText(input);
      input.current?.clear();
      onChange?.('');
    },
    /** For the native text field. */
    field: {
      defaultValue: initialText,
      onBlur: () => {
        flushTypedText();
        setHasFocus(false);
        onBlur?.();
      },
      onChangeText: (text: string) =>
        debounceTypedText(input, () => report.current?.(text), onChangeDelay),
      onFocus: () => {
        setHasFocus(true);
        onFocus?.();
      },
    },
  };
}
