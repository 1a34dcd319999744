import { StyleSheet, View } from 'react-native';
import { keepFocus } from '@/platform/keepFocus';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Touchable, type TouchableProps } from '@/ui/base/Touchable';
import { useIconLabels } from '@/ui/base/useIconLabels';
import { CrossIcon } from '@/ui/icons/CrossIcon';

interface ClearButtonProps extends Omit<TouchableProps, 'children'> {
  /** Set while the field is focused or has text to clear. */
  isVisible: boolean;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    touchable: { alignItems: 'center', justifyContent: 'center', minHeight: 42, width: 42 },
    circle: {
      alignItems: 'center',
      backgroundColor: theme.clearButtonBackground,
      borderRadius: px(theme.clearButtonBorderRadius),
      height: px(theme.clearButtonHeight),
      justifyContent: 'center',
      width: px(theme.clearButtonWidth),
    },
  });

export function ClearButton({
  isVisible,
  style,
  testId = 'clear-button',
  ...props
}: ClearButtonProps) {
  const styles = useStyles(createStyles);
  const { clearButtonIconFill } = useTheme();
  const { clear } = useIconLabels();
  if (!isVisible) return null;
  return (
    <Touchable
      accessibilityLabel={clear}
      {...keepFocus}
      {...props}
      style={[styles.touchable, style]}
      tabIndex={-1}
      testId={testId}
    >
      <View style={styles.circle}>
        <CrossIcon fill={clearButtonIconFill} height="20" width="20" />
      </View>
    </Touchable>
  );
}
