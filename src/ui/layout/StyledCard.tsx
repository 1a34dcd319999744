import { View, type ViewProps } from 'react-native';
import { useStyles } from '@/theme/ThemeContext';
import { getTestId } from '@/ui/base/testId';
import { createCardStyles } from './cardStyles';

interface StyledCardProps extends Omit<ViewProps, 'testID'> {
  /** Only dims the card; its children stay enabled. */
  disabled?: boolean;
  testId?: string;
}

/** The building block of detail, filter and settings screens. */
export function StyledCard({ disabled = false, style, testId, ...props }: StyledCardProps) {
  const styles = useStyles(createCardStyles);
  return (
    <View
      {...props}
      {...getTestId(testId)}
      style={[styles.card, disabled && styles.disabled, style]}
    />
  );
}
