import { createContext, useContext } from 'react';
import type { TextProps } from 'react-native';
import { Text } from './Text';

/** Whether the user wants to select and copy the texts on the screen; the app's root provides it. */
export const TextSelectionContext = createContext(true);

/** A text to read, as opposed to the words on a control. */
export function SelectableText(props: TextProps) {
  const isSelectable = useContext(TextSelectionContext);
  return <Text selectable={isSelectable} suppressHighlighting={!isSelectable} {...props} />;
}
