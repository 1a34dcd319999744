import { AppState } from 'react-native';
import { setTimeZone } from '@/testing/setTimeZone';
import { protectInput, watchTimeZone } from './restart';

test('another time zone restarts the app on return, but not over unsaved input', () => {
  const subscribe = jest.spyOn(AppState, 'addEventListener');
  const restart = jest.fn();
  // Changed since the start, before anything watched.
  setTimeZone('America/New_York');
  watchTimeZone(restart);
  expect(restart).toHaveBeenCalledTimes(1);
  const restartsIn = (timeZone: string) => {
    restart.mockClear();
    setTimeZone(timeZone);
    subscribe.mock.calls[0]?.[1]('active');
    return restart.mock.calls.length > 0;
  };
  expect(restartsIn('Europe/Berlin')).toBe(false);
  // The same time all year.
  expect(restartsIn('Europe/Paris')).toBe(false);
  // The same time in winter only.
  expect(restartsIn('Africa/Lagos')).toBe(true);
  const release = protectInput();
  expect(restartsIn('America/New_York')).toBe(false);
  release();
  expect(restartsIn('America/New_York')).toBe(true);
});
