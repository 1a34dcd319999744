import type { ReactNode, Ref } from 'react';
import {
  Pressable,
  type PressableInstance,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import type { EventParameters } from '@/platform/analytics';
import { trackEvent } from '@/platform/trackEvent';
import { getTestId } from './testId';
import { flushTypedText } from './typedText';

export interface TouchableProps extends Omit<PressableProps, 'children' | 'style' | 'testID'> {
  children?: ReactNode;
  /** Analytics: what a press is counted as. */
  event?: string;
  eventParams?: EventParameters;
  /** A row must not dim whenever a finger begins to scroll on it, so it waits a moment. */
  isRow?: boolean;
  ref?: Ref<PressableInstance>;
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

/** In milliseconds; a shorter tap counts all the same. */
const ROW_PRESS_DELAY = 100;

/** Everything that can be pressed: dims under the finger, and tells what it is and whether it is on. */
export function Touchable({
  accessibilityRole = 'button',
  accessibilityState,
  disabled = false,
  event,
  eventParams,
  isRow = false,
  onPress,
  onPressIn,
  style,
  testId,
  ...props
}: TouchableProps) {
  return (
    <Pressable
      {...props}
      {...getTestId(testId)}
      accessibilityRole={accessibilityRole}
      accessibilityState={{ ...accessibilityState, disabled }}
      disabled={disabled}
      onPress={(press) => {
        flushTypedText();
        if (event) trackEvent(event, eventParams);
        onPress?.(press);
      }}
      // By the time the finger lifts, the owner has been redrawn with the whole text.
      onPressIn={(press) => {
        flushTypedText();
        onPressIn?.(press);
      }}
      style={({ pressed }) => [style, pressed && styles.pressed]}
      unstable_pressDelay={isRow ? ROW_PRESS_DELAY : 0}
    />
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.2 } });
