import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStyles } from '@/theme/ThemeContext';
import { createCardStyles } from './cardStyles';

interface StyledSplitCardContainerProps {
  /** Two card rows. A row that renders nothing leaves its half empty. */
  children: ReactNode;
  showSeparator?: boolean;
}

/** Two card rows side by side. */
export function StyledSplitCardContainer({
  children,
  showSeparator = false,
}: StyledSplitCardContainerProps) {
  const cardStyles = useStyles(createCardStyles);
  return (
    <View>
      {showSeparator && <View style={[cardStyles.separator, cardStyles.separatorBesideIcon]} />}
      <View style={styles.row}>
        {Children.map(children, (cell) => (
          <View style={styles.cell}>{cell}</View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  cell: { flex: 1 },
});
