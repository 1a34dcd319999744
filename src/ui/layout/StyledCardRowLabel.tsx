import type { ReactNode } from 'react';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { createCardStyles } from './cardStyles';

export function StyledCardRowLabel({ children }: { children?: ReactNode }) {
  const styles = useStyles(createCardStyles);
  return <Text style={styles.label}>{children}</Text>;
}
