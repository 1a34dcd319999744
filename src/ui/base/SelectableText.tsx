import { createContext, useContext } from 'react';
import type { TextProps } from 'react-native';
import { Text } from './Text';

/** The user's text selection setting, provided by the app root. */
export const TextSelectionContext = createContext(true);

/** For content the user may want to copy, as opposed to control labels. */
export function SelectableText(props: TextProps) {
  const isSelectable = useContext(TextSelectionContext);
  return <Text selectable={isSelectable} suppressHighlighting={!isSelectable} {...props} />;
}
