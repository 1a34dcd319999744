import { View, type ViewProps } from 'react-native';
import { useStyles } from '@/theme/ThemeContext';
import { getTestId } from '@/ui/base/testId';
import { createCardStyles } from './cardStyles';

interface StyledCardProps extends Omit<ViewProps, 'testID'> {
  /** Dims the card; what is in it stays as it is. */
  disabled?: boolean;
  testId?: string;
}

/** The framed blocks that detail, filter and settings screens are made of. */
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
