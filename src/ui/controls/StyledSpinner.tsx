import { ActivityIndicator } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';

export interface StyledSpinnerProps {
  color?: string;
  size?: 'small' | 'large';
}

export function StyledSpinner({ color, size }: StyledSpinnerProps) {
  const { spinnerColor, spinnerSize } = useTheme();
  return <ActivityIndicator color={color || spinnerColor} size={size || spinnerSize} />;
}
