import type { GestureResponderEvent } from 'react-native';
import { postponeTypedText } from './typedText';

/** In milliseconds: longer than a tap. */
const TAP_DURATION = 600;

let touchedRowKey: string | undefined;

/** Also holds back a pending search, whose results would replace the row under the finger. */
export function startRowTouch(rowKey: string): void {
  touchedRowKey = rowKey;
  postponeTypedText(TAP_DURATION);
}

/** Keyboards and screen readers press without touching first. */
const isByPointer = ({ nativeEvent }: GestureResponderEvent): boolean =>
  'touches' in nativeEvent || Number(Reflect.get(nativeEvent, 'detail')) > 0;

/** Returns false if the press began on another row, which has since been moved or recycled. */
export function endRowTouch(rowKey: string, press: GestureResponderEvent): boolean {
  const startKey = touchedRowKey ?? rowKey;
  touchedRowKey = undefined;
  return startKey === rowKey || !isByPointer(press);
}
