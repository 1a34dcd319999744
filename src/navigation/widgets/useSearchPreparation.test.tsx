/*
 * Drives the hook with a fake `prepare` that reports completion on its third call, and checks how
 * much is left after focus, list changes and blur.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { useSearchPreparation } from './useSearchPreparation';

test('prepares in slices while the field has focus, and again after the list changes', async () => {
  jest.useFakeTimers();
  const store = legacy_createStore(() => ({}));
  let pending = 3;
  const prepare = () => {
    pending = Math.max(pending - 1, 0);
    return pending === 0;
  };
  const { result } = await renderHook(() => useSearchPreparation(prepare), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const getPendingAfter = async (step: () => unknown) => {
    await act(async () => void step());
    jest.runAllTimers();
    return pending;
  };
  const changeList = () => {
    pending = 3;
    store.dispatch({ type: 'change' });
  };

  expect(await getPendingAfter(changeList)).toBe(3);
  expect(await getPendingAfter(result.current.onFocus)).toBe(0);
  expect(await getPendingAfter(changeList)).toBe(0);
  // Leaves a slice scheduled but not yet run, so the blur that follows has to cancel it; otherwise
  // the count would fall to 0 instead of staying at 3.
  await act(async () => changeList());
  expect(await getPendingAfter(result.current.onBlur)).toBe(3);
});
