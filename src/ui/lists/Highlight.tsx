import {
  Text as NativeText,
  type StyleProp,
  StyleSheet,
  type TextProps,
  type TextStyle,
} from 'react-native';
import { SelectableText } from '@/ui/base/SelectableText';
import { Text } from '@/ui/base/Text';
import { highlightString } from './highlightString';

export interface HighlightProps extends Omit<TextProps, 'children'> {
  children?: string;
  /** Applied on top of `style` to the matches. */
  highlightStyle?: StyleProp<TextStyle>;
  searchTerm?: string;
  /** Makes the text selectable if the user's setting allows it. */
  selectable?: boolean;
}

/** Text with the search words highlighted. */
export function Highlight({
  children = '',
  highlightStyle,
  searchTerm = '',
  selectable = false,
  ...props
}: HighlightProps) {
  const Container = selectable ? SelectableText : Text;
  return (
    <Container {...props}>
      {searchTerm === ''
        ? children
        : highlightString(searchTerm, children).map((piece) =>
            piece.highlight ? (
              <NativeText key={piece.start} style={[styles.found, highlightStyle]}>
                {piece.text}
              </NativeText>
            ) : (
              piece.text
            ),
          )}
    </Container>
  );
}

const styles = StyleSheet.create({ found: { textDecorationLine: 'underline' } });
