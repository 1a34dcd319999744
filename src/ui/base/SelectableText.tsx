import type { TextProps } from 'react-native';
import { Text } from './Text';

/** For content the user may want to copy, as opposed to control labels. */
export function SelectableText(props: TextProps) {
  return <Text selectable {...props} />;
}
