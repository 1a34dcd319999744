import 'react-native-gesture-handler/jestSetup';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { PanRoot } from '@/platform/PanView';
import { RowContext } from './RowContext';
import { HIDDEN_ITEM_WIDTH, StyledSwipeRow } from './StyledSwipeRow';

jest.mock('@/platform/nativeDriver', () => ({ NATIVE_DRIVER: false }));
jest.useFakeTimers();

const renderRow = (key: string) => (
  <PanRoot>
    <RowContext value={key}>
      <StyledSwipeRow onRenderHiddenItem={() => <Text>Resolve</Text>}>
        <Text>Row</Text>
      </StyledSwipeRow>
    </RowContext>
  </PanRoot>
);

const swipe = (translationX: number, velocityX = 0) =>
  act(async () => {
    fireGestureHandler(getByGestureTestId('swipe-row'), [
      { translationX },
      { translationX, velocityX },
    ]);
    jest.advanceTimersByTime(2000);
  });

const getShift = (): unknown => {
  const { transform } = Object.assign({}, ...[screen.getByText('Row').parent?.props.style].flat());
  return transform[0].translateX;
};

test.each([
  { how: 'far enough', by: -80, velocity: 0, shift: -HIDDEN_ITEM_WIDTH },
  { how: 'a little', by: -30, velocity: 0, shift: 0 },
  { how: 'a little, but fast', by: -30, velocity: -900, shift: -HIDDEN_ITEM_WIDTH },
  { how: 'the other way', by: 80, velocity: 0, shift: 0 },
])('swiped $how, the row settles at $shift', async ({ by, velocity, shift }) => {
  await render(renderRow('a'));
  await swipe(by, velocity);
  expect(getShift()).toBe(shift);
});

test('closes when recycled for another item', async () => {
  const { rerender } = await render(renderRow('a'));
  await swipe(-80);
  await rerender(renderRow('b'));
  expect(getShift()).toBe(0);
});
