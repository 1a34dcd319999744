import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { ValueOf } from '@/core/types';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { Touchable } from '@/ui/base/Touchable';
import { ArrowRightIcon } from '@/ui/icons/ArrowRightIcon';
import { FormGroup } from './FormGroup';
import { FormLabel } from './FormLabel';

/** `RIGHT` opens another screen; `DOWN` and `UP` mark a closed and an open inline picker. */
export const SHOW_SCREEN_ICON_TYPES = { DOWN: 'down', RIGHT: 'right', UP: 'up' } as const;
export type SHOW_SCREEN_ICON_TYPES = ValueOf<typeof SHOW_SCREEN_ICON_TYPES>;

/** Fits a static list row into the control as its value. */
export const ROW_AS_VALUE: ViewStyle = {
  backgroundColor: 'transparent',
  paddingHorizontal: 0,
  paddingTop: 0,
};

const ROTATIONS = { down: 90, right: 0, up: -90 };

interface ShowScreenControlProps {
  /** The current value, as a string or an element. */
  children?: ReactNode;
  disabled?: boolean;
  error?: string;
  iconType?: SHOW_SCREEN_ICON_TYPES;
  label?: string;
  onPress?: () => void;
  testId?: string;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    row: {
      alignItems: 'center',
      flexDirection: 'row',
      gap: px(theme.gridGutter),
      minHeight: 44,
    },
    rowDisabled: { opacity: Number(theme.buttonDisabledOpacity) },
    content: { flex: 1 },
    value: {
      color: theme.formValueColor,
      fontSize: px(theme.formValueFontSize),
      lineHeight: px(theme.formValueFontSize) * 1.3,
    },
  });

/** A form row that opens a screen or picker to choose its value. */
export function ShowScreenControl({
  children,
  disabled = false,
  error,
  iconType = SHOW_SCREEN_ICON_TYPES.RIGHT,
  label,
  onPress,
  testId = 'show-screen-control',
}: ShowScreenControlProps) {
  const styles = useStyles(createStyles);
  const theme = useTheme();
  const opensPicker = iconType !== SHOW_SCREEN_ICON_TYPES.RIGHT;
  return (
    <FormGroup>
      <Touchable
        accessibilityState={
          opensPicker ? { expanded: iconType === SHOW_SCREEN_ICON_TYPES.UP } : undefined
        }
        disabled={disabled}
        onPress={() => onPress?.()}
        style={[styles.row, disabled && styles.rowDisabled]}
        testId={testId}
      >
        <View style={styles.content}>
          <FormLabel error={error}>{label}</FormLabel>
          {typeof children === 'string' ? <Text style={styles.value}>{children}</Text> : children}
        </View>
        <ArrowRightIcon fill={theme.smartFilterShowScreenIconFill} rotation={ROTATIONS[iconType]} />
      </Touchable>
    </FormGroup>
  );
}
