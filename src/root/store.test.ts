import { rehydrateAppUserState, resetAppState } from '@/core/state/app';
import {
  changeIsReady,
  changeSelectedSorting,
  selectNavigationIsReady,
} from '@/navigation/state/navigation';
import { selectUserStateToBeCached } from './cachedSlices';
import { rootReducer } from './store';

jest.mock('@/platform/storage', () => ({}));

test('navigation stays ready across rehydration and sign-out', () => {
  const ordered = rootReducer(undefined, changeSelectedSorting('settings', 0));
  const saved = selectUserStateToBeCached(ordered);
  let state = rootReducer(undefined, changeIsReady(true));
  for (const action of [rehydrateAppUserState(saved), resetAppState()]) {
    state = rootReducer(state, action);
    expect(selectNavigationIsReady(state)).toBe(true);
  }
});
