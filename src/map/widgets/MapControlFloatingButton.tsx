import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Touchable } from '@/ui/base/Touchable';
import type { IconProps } from '@/ui/icons/Icon';

interface MapControlFloatingButtonProps {
  accessibilityLabel: string;
  disabled?: boolean;
  Icon: ComponentType<IconProps>;
  onPress: () => void;
  testId?: string;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    button: {
      alignItems: 'center',
      backgroundColor: theme.mapControlFloatingButtonBackgroundColor,
      borderRadius: px(theme.mapControlFloatingButtonBorderRadius),
      boxShadow: `0 1px 4px ${theme.overlayTopBoxShadowColor}`,
      height: px(theme.mapControlFloatingButtonHeight),
      justifyContent: 'center',
      marginBottom: px(theme.gridGutter),
      width: px(theme.mapControlFloatingButtonWidth),
    },
    disabled: { opacity: Number(theme.buttonDisabledOpacity) },
  });

export function MapControlFloatingButton({
  accessibilityLabel,
  disabled = false,
  Icon,
  onPress,
  testId = 'map-control-button',
}: MapControlFloatingButtonProps) {
  const styles = useStyles(createStyles);
  const theme = useTheme();
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      hitSlop={4}
      onPress={() => onPress()}
      style={[styles.button, disabled && styles.disabled]}
      testId={testId}
    >
      <Icon
        fill={theme.mapControlIconFillColor}
        height={theme.mapControlIconHeight}
        width={theme.mapControlIconWidth}
      />
    </Touchable>
  );
}
