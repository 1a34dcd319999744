import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Platform } from 'react-native';
import { StyledToast } from './StyledToast';

jest.useFakeTimers();

test.each([
  { how: 'on timeout', isClosed: false },
  { how: 'by its button', isClosed: true },
])('closes $how, calls onClose once and stays closed', async ({ isClosed }) => {
  const onClose = jest.fn();
  const { rerender } = await render(<StyledToast onClose={onClose} text="Sent" />);
  if (isClosed) await fireEvent.press(screen.getByTestId('close-button'));
  await act(async () => jest.advanceTimersByTime(5000));
  await rerender(<StyledToast onClose={onClose} text="Something else" />);
  await act(async () => jest.advanceTimersByTime(5000));
  expect(screen.queryByText(/./)).toBeNull();
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('stays open with an infinite timeout', async () => {
  await render(<StyledToast text="Sent" timeout={Infinity} />);
  await act(async () => jest.advanceTimersByTime(60_000));
  expect(screen.getByText('Sent')).toBeOnTheScreen();
});

test.each([
  { os: 'ios', announced: [['Sent', { queue: true }]] },
  // Its live region does this there.
  { os: 'android', announced: [] },
] as const)('is announced once by the screen reader on $os', async ({ os, announced }) => {
  jest.replaceProperty(Platform, 'OS', os);
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const { rerender } = await render(<StyledToast text="Sent" />);
  await rerender(<StyledToast text="Sent" />);
  await act(async () => jest.advanceTimersByTime(5000));
  expect(announce.mock.calls).toEqual(announced);
});
