import { NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, type Ref, use } from 'react';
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
import { RowContext } from '@/ui/lists/RowContext';
import { endTap, startTap } from './doubleTap';
import { endRowTouch, startRowTouch } from './rowTouch';
import { getTestId } from './testId';
import { flushTypedText } from './typedText';

export interface TouchableProps extends Omit<PressableProps, 'children' | 'style' | 'testID'> {
  children?: ReactNode;
  dimsOnPress?: boolean;
  /** The analytics event to track on press. */
  event?: string;
  eventParams?: EventParameters;
  /** Goes back. Unlike other controls, it also accepts a double tap that goes back two screens. */
  isBack?: boolean;
  /** Delays the pressed state, so that a row does not dim when a scroll starts on it. */
  isRow?: boolean;
  ref?: Ref<PressableInstance>;
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

/** In milliseconds. Shorter taps still register. */
const ROW_PRESS_DELAY = 100;

/** The base of all pressable controls: dims while pressed and sets accessibility role and state. */
export function Touchable({
  accessibilityRole = 'button',
  accessibilityState,
  dimsOnPress = true,
  disabled = false,
  event,
  eventParams,
  isBack = false,
  isRow = false,
  onPress,
  onPressIn,
  style,
  testId,
  ...props
}: TouchableProps) {
  const rowKey = isRow ? use(RowContext) : '';
  const screenKey = use(NavigationRouteContext)?.key ?? '';
  return (
    <Pressable
      {...props}
      {...getTestId(testId)}
      accessibilityRole={accessibilityRole}
      accessibilityState={{ ...accessibilityState, disabled }}
      disabled={disabled}
      onPress={(press) => {
        if (endTap(press) && !isBack) return;
        if (rowKey && !endRowTouch(rowKey, press)) return;
        flushTypedText();
        if (event) trackEvent(event, eventParams);
        onPress?.(press);
      }}
      // Flush early, so that the parent has re-rendered with the full text before `onPress`.
      onPressIn={(press) => {
        if (!rowKey) flushTypedText();
        onPressIn?.(press);
      }}
      // Unlike a row's `onPressIn`, this is not delayed.
      onStartShouldSetResponderCapture={(touch) => {
        startTap(screenKey, touch);
        if (rowKey) startRowTouch(rowKey);
        return false;
      }}
      style={({ pressed }) => [style, pressed && dimsOnPress && styles.pressed]}
      unstable_pressDelay={isRow ? ROW_PRESS_DELAY : 0}
    />
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.2 } });
