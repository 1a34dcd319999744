/*
 * Renders a card's title with the shared card styles.
 */
import { View } from 'react-native';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { createCardStyles } from './cardStyles';

export function StyledCardHeader({ children }: { children?: string }) {
  const styles = useStyles(createCardStyles);
  // The header role lets screen readers announce the title as a heading.
  return (
    <View style={styles.header}>
      <Text accessibilityRole="header" style={styles.headerText}>
        {children}
      </Text>
    </View>
  );
}
