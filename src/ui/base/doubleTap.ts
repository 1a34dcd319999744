import type { GestureResponderEvent } from 'react-native';

/** In milliseconds, between the starts of the two taps. */
const MAX_INTERVAL = 500;
/** In points. */
const MAX_DISTANCE = 40;

const NO_TAP = { screenKey: '', time: Number.NEGATIVE_INFINITY, x: 0, y: 0 };

let lastPress = NO_TAP;
let touch = NO_TAP;

/** Call when a touch starts on a control of the given screen. */
export function startTap(screenKey: string, { nativeEvent, timeStamp }: GestureResponderEvent) {
  touch = { screenKey, time: timeStamp, x: nativeEvent.pageX, y: nativeEvent.pageY };
}

/** Browsers count the clicks of a mouse themselves, by the user's settings. */
const isSingleClick = ({ nativeEvent }: GestureResponderEvent): boolean =>
  Reflect.get(nativeEvent, 'pointerType') === 'mouse' && Reflect.get(nativeEvent, 'detail') === 1;

/**
 * Call for each press. Returns true for the second tap of a double tap whose first tap has put
 * another screen under the finger.
 */
export function endTap(press: GestureResponderEvent): boolean {
  const isStray =
    touch.screenKey !== lastPress.screenKey &&
    touch.time - lastPress.time < MAX_INTERVAL &&
    Math.hypot(touch.x - lastPress.x, touch.y - lastPress.y) < MAX_DISTANCE &&
    !isSingleClick(press);
  // A third tap belongs to the first one as well.
  lastPress = isStray ? { ...touch, screenKey: lastPress.screenKey } : touch;
  touch = lastPress;
  return isStray;
}
