import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import type { AnyAction } from '@/core/types';
import { useObjectsData } from './useObjectsData';

let focus: () => void = () => undefined;
jest.mock('@/navigation/widgets/useScreenFocus', () => ({
  useScreenFocus: ({ onDidFocus }: { onDidFocus: () => void }) => {
    focus = onDidFocus;
  },
}));

const MINUTE = 60_000;

test('all is loaded at first, refreshed every ten minutes at most, and never after the screen has gone', async () => {
  jest.useFakeTimers();
  const types: string[] = [];
  const store = legacy_createStore((state = {}, { type }: AnyAction) => {
    types.push(type);
    return state;
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const countAfter = async (step: () => void) => {
    types.length = 0;
    await act(async () => step());
    return types.length;
  };

  const { unmount } = await renderHook(useObjectsData, { wrapper });
  expect(await countAfter(focus)).toBe(8);
  expect(types.at(-1)).toBe('objects/FETCH_REQUEST');

  expect(await countAfter(focus)).toBe(0);
  expect(await countAfter(() => jest.advanceTimersByTime(10 * MINUTE))).toBe(7);
  expect(types.at(-1)).toBe('objects/FETCH_REFRESH');

  await countAfter(focus);
  await unmount();
  expect(await countAfter(() => jest.advanceTimersByTime(20 * MINUTE))).toBe(0);
});
