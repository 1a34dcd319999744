import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { useTimedIntl } from './useTimedIntl';

const MINUTE = 60_000;

test('updates every minute, and when the app returns after the device has slept', async () => {
  const subscribe = jest.spyOn(AppState, 'addEventListener');
  jest.useFakeTimers({ now: 0 });
  const onRender = jest.fn(useTimedIntl);
  await renderHook(onRender);
  const countRenders = async (step: () => unknown) => {
    onRender.mockClear();
    await act(async () => void step());
    return onRender.mock.calls.length;
  };
  const wait = (duration: number) => () => jest.advanceTimersByTime(duration);
  const change = (state: 'active' | 'background') => () => subscribe.mock.calls[0]?.[1](state);

  expect(await countRenders(wait(MINUTE))).toBe(1);
  expect(await countRenders(change('background'))).toBe(0);
  jest.setSystemTime(7.5 * MINUTE);
  expect(await countRenders(change('active'))).toBe(1);
  expect(await countRenders(wait(MINUTE / 2))).toBe(1);
});
