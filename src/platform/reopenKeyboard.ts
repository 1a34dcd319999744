import { codegenNativeCommands, type TextInputInstance } from 'react-native';
import { isAndroid } from './device';

const commands = codegenNativeCommands<{ focus: (input: TextInputInstance) => void }>({
  supportedCommands: ['focus'],
});

/**
 * Opens the keyboard of a field that has the focus, which `focus()` ignores. On Android, a field can
 * have the focus without a keyboard: after the back gesture, or when a closed screen passes it on.
 */
export function reopenKeyboard(input: TextInputInstance | null): void {
  if (isAndroid() && input?.isFocused()) commands.focus(input);
}
