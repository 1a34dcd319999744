import { rehydrateAppUserState, resetAppState } from '@/core/state/app';
import {
  changeIsReady,
  changeSelectedSorting,
  selectNavigationCache,
  selectNavigationIsReady,
} from '@/navigation/state/navigation';
import { rootReducer } from './store';

jest.mock('@/platform/storage', () => ({}));

test('the screens stay ready when a user returns and when he leaves', () => {
  const ordered = rootReducer(undefined, changeSelectedSorting('settings', 0));
  const saved = { navigation: selectNavigationCache(ordered) };
  let state = rootReducer(undefined, changeIsReady(true));
  for (const action of [rehydrateAppUserState(saved), resetAppState()]) {
    state = rootReducer(state, action);
    expect(selectNavigationIsReady(state)).toBe(true);
  }
});
