import { act, render, screen } from '@testing-library/react-native';
import { Animated, Dimensions } from 'react-native';
import type { PanHandlers } from '@/platform/panTypes';
import { useSheetMotion } from './useSheetMotion';

const OFFSETS = { compact: 500, full: 0, hidden: 700 };

let pan: PanHandlers;

function Sheet() {
  const motion = useSheetMotion(OFFSETS, () => {});
  pan = motion.pan;
  return <Animated.View style={{ transform: [{ translateY: motion.offset }] }} testID="sheet" />;
}

test('a flick continues from where the sheet is, even before its position has been read', async () => {
  // Under Jest, native animations neither move a value nor report it.
  const start = Dimensions.get('window').height;
  await render(<Sheet />);
  await act(async () => {
    pan.onStart?.(-1);
    pan.onEnd({ translation: -100, velocity: -900 });
  });
  expect(screen.getByTestId('sheet')).toHaveStyle({ transform: [{ translateY: start - 100 }] });
});
