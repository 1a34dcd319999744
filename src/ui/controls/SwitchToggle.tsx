import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import { NATIVE_DRIVER } from '@/platform/nativeDriver';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles } from '@/theme/ThemeContext';
import { Touchable } from '@/ui/base/Touchable';
import { getTestId } from '@/ui/base/testId';
import { useAnimatedValue } from '@/ui/base/useAnimatedValue';

const KNOB_OFF = 3;
const KNOB_ON = 22;

interface SwitchToggleProps {
  accessibilityLabel?: string;
  disabled?: boolean;
  /** For a fully controlled switch: receives the current value. Ignored if `onToggle` is set. */
  onPress?: (value: boolean) => void;
  /** Receives the new value after the switch has toggled itself. */
  onToggle?: (value: boolean) => void;
  style?: StyleProp<ViewStyle>;
  testId?: string;
  value?: boolean;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    // Extends the touch target beyond the visible switch.
    touchable: { marginVertical: -5, paddingVertical: 5 },
    track: {
      backgroundColor: theme.switchToggleBackgroundColorDisabled,
      borderRadius: 8,
      height: 16,
      marginHorizontal: 8,
      marginVertical: 9,
      width: 40,
    },
    trackOn: { backgroundColor: theme.switchToggleBackgroundColor },
    knob: {
      backgroundColor: theme.switchToggleButtonBackgroundColor,
      borderRadius: 13,
      boxShadow: `0 1px 3px ${theme.switchToggleBoxShadowColor}`,
      height: 26,
      left: 3,
      position: 'absolute',
      top: 9,
      width: 26,
    },
    disabled: { opacity: Number(theme.buttonDisabledOpacity) },
  });

export function SwitchToggle({
  accessibilityLabel,
  disabled = false,
  onPress,
  onToggle,
  style,
  testId = 'switch-toggle-button',
  value = false,
}: SwitchToggleProps) {
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  const [isOn, setIsOn] = useState(value);
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    setIsOn(value);
  }

  const shift = useAnimatedValue(isOn ? KNOB_ON : KNOB_OFF);
  useEffect(() => {
    Animated.spring(shift, {
      bounciness: 5,
      speed: 50,
      toValue: isOn ? KNOB_ON : KNOB_OFF,
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  }, [isOn, shift]);

  const press = () => {
    if (!onToggle) return onPress?.(isOn);
    setIsOn(!isOn);
    onToggle(!isOn);
  };

  return (
    <View style={style}>
      <Touchable
        accessibilityLabel={accessibilityLabel || translate('cvl_aria_toggle_setting')}
        accessibilityRole="switch"
        accessibilityState={{ checked: isOn }}
        disabled={disabled}
        onPress={press}
        style={[styles.touchable, disabled && styles.disabled]}
        testId={testId}
      >
        <View style={[styles.track, isOn && styles.trackOn]} />
        <Animated.View
          {...getTestId(`${testId}-is-${isOn ? 'on' : 'off'}`)}
          style={[styles.knob, { transform: [{ translateX: shift }] }]}
        />
      </Touchable>
    </View>
  );
}
