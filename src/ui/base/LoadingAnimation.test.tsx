import { render } from '@testing-library/react-native';
import { ScreenFocusContext } from '@/ui/layout/ScreenFocusContext';
import { LoadingAnimation } from './LoadingAnimation';

// Jest runs no native animations.
jest.mock('@/platform/nativeDriver', () => ({ NATIVE_DRIVER: false }));

test('runs only while its screen is visible', async () => {
  jest.useFakeTimers();
  const createScreen = (isFocused: boolean) => (
    <ScreenFocusContext value={isFocused}>
      <LoadingAnimation />
    </ScreenFocusContext>
  );
  const { rerender } = await render(createScreen(true));
  for (const isFocused of [false, true, false]) {
    await rerender(createScreen(isFocused));
    jest.advanceTimersByTime(5000);
    expect(jest.getTimerCount() > 0).toBe(isFocused);
  }
});
