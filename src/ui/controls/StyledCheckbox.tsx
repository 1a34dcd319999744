import { StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { getTestId } from '@/ui/base/testId';
import { CheckmarkIcon } from '@/ui/icons/CheckmarkIcon';

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    box: {
      alignItems: 'center',
      backgroundColor: theme.checkboxBackground,
      borderColor: theme.checkboxBorderColor,
      borderRadius: px(theme.borderRadius),
      borderWidth: 1,
      height: 22,
      justifyContent: 'center',
      width: 22,
    },
    boxChecked: {
      backgroundColor: theme.checkboxBackgroundActive,
      borderColor: theme.checkboxBorderColorActive,
    },
  });

interface StyledCheckboxProps {
  checked?: boolean;
  testId?: string;
}

/** Display only: the enclosing row handles presses. */
export function StyledCheckbox({
  checked = false,
  testId = 'styled-checkbox',
}: StyledCheckboxProps) {
  const styles = useStyles(createStyles);
  const { checkboxIconFill } = useTheme();
  return (
    <View {...getTestId(testId)} style={[styles.box, checked && styles.boxChecked]}>
      {checked && <CheckmarkIcon fill={checkboxIconFill} height="18" width="18" />}
    </View>
  );
}
