import type { TextProps } from 'react-native';
import { isAndroid } from '@/platform/device';
import { Text } from './Text';

/** For content the user may want to copy, as opposed to control labels. */
export function SelectableText({ numberOfLines, ...props }: TextProps) {
  // Android cuts selectable text off without an ellipsis, so there it shows all lines instead.
  return <Text selectable {...props} numberOfLines={isAndroid() ? undefined : numberOfLines} />;
}
