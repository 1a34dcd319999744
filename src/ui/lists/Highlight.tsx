import {
  Text as NativeText,
  type StyleProp,
  StyleSheet,
  type TextProps,
  type TextStyle,
} from 'react-native';
import { SelectableText } from '@/ui/base/SelectableText';
import { Text } from '@/ui/base/Text';
import { highlight } from './highlight';

export interface HighlightProps extends Omit<TextProps, 'children'> {
  children?: string;
  /** Laid over `style` where a word of the search term stands. */
  highlightStyle?: StyleProp<TextStyle>;
  searchTerm?: string;
  /** The text may be selected when the user's setting says so. */
  selectable?: boolean;
}

/** A text in which the words that a list is searched for are marked. */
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
        : highlight(searchTerm, children).map((piece) =>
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
