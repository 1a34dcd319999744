import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { publish } from '@/core/eventBus';
import { NAVIGATION_PRESSED_WHEN_FOCUSED } from '@/core/topics';
import { ScreenFocusContext } from '@/ui/layout/ScreenFocusContext';
import { StyledFloatingActionButton } from './StyledFloatingActionButton';
import { StyledFloatingActionButtonItem } from './StyledFloatingActionButtonItem';

let pressBack: (() => boolean) | undefined;
jest.mock('@/platform/backButton', () => ({
  subscribeToBackButton: (handler: () => boolean) => {
    pressBack = handler;
    return () => {
      pressBack = undefined;
    };
  },
}));

const getButton = () => screen.getByTestId('floating-action-button');

const CLOSERS: Readonly<Record<string, () => unknown>> = {
  'the back button': () => act(async () => expect(pressBack?.()).toBe(true)),
  'a press on the active tab': () => act(async () => publish(NAVIGATION_PRESSED_WHEN_FOCUSED)),
  'an item with hideOnPress': () => fireEvent.press(screen.getByText('New')),
  'another press': () => fireEvent.press(getButton()),
};

test.each(Object.keys(CLOSERS))('is closed by %s', async (closer) => {
  await render(
    <StyledFloatingActionButton>
      <StyledFloatingActionButtonItem hideOnPress label="New" />
    </StyledFloatingActionButton>,
  );
  expect(pressBack).toBeUndefined();
  await fireEvent.press(getButton());
  expect(getButton()).toBeExpanded();
  await CLOSERS[closer]?.();
  expect(getButton()).toBeCollapsed();
  expect(pressBack).toBeUndefined();
  await waitFor(() => expect(screen.queryByText('New')).toBeNull());
});

test('ignores the back button while its screen is hidden', async () => {
  const createScreen = (isFocused: boolean) => (
    <ScreenFocusContext value={isFocused}>
      <StyledFloatingActionButton />
    </ScreenFocusContext>
  );
  const { rerender } = await render(createScreen(true));
  await fireEvent.press(getButton());
  await rerender(createScreen(false));
  expect(pressBack).toBeUndefined();
  await rerender(createScreen(true));
  expect(pressBack).toBeDefined();
});
