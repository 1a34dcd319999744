import { put, select, takeEvery } from 'typed-redux-saga';
import type { AnyAction } from '@/core/types';
import { REQUEST_SUFFIX } from '../model/moduleRequests';
import { isValidModuleName } from '../model/names';
import { selectNavigationModuleName } from '../state/navigation';

/** Sends an action on to its reducer, with the module whose state it changes: the one it names, else the present one. */
export function* addModuleNameToActionSaga(type: string, action: AnyAction) {
  const moduleName = isValidModuleName(action.moduleName)
    ? action.moduleName
    : yield* select(selectNavigationModuleName);
  yield* put({ ...action, moduleName, type });
}

/**
 * The workflow of a slice that keeps one state for each module: what screens send as "..._SAGA"
 * reaches the reducer under the plain type.
 */
export const createModuleActionsSaga = (types: readonly string[]) =>
  function* moduleActionsSaga() {
    yield* takeEvery(
      types.map((type) => `${type}${REQUEST_SUFFIX}`),
      (action: AnyAction) =>
        addModuleNameToActionSaga(action.type.slice(0, -REQUEST_SUFFIX.length), action),
    );
  };
