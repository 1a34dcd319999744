import { put, select, take, takeLatest } from 'typed-redux-saga';
import { CONTROL_FLAGS_RECEIVED, selectControlFlagsAreKnown } from '@/account/state/controlFlags';
import { selectIsUserStateRehydrated, userStateIsRehydrated } from '@/core/state/app';
import { trackScreen } from '@/platform/trackEvent';
import { getModuleNameFromRouteName, isValidRouteName } from '../model/names';
import { navigationService } from '../model/navigationService';
import {
  ADJUST_INITIAL_ROUTE_NAME_SAGA,
  CHANGE_NAVIGATION_MODULE_NAME,
  CHANGE_NAVIGATION_ROUTE_NAME,
  CHANGE_NAVIGATION_ROUTE_NAME_SAGA,
  changeRouteName,
  selectNavigationModuleName,
  selectNavigationRouteName,
} from '../state/navigation';
import { selectNavigationTabBarItems } from '../state/tabs';

/** Turns what the router reports into changes; those who follow the module hear of the route first. */
export function* changeRouteNameSaga(action: ReturnType<typeof changeRouteName>) {
  const { routeName } = action;
  const previous = yield* select(selectNavigationRouteName);
  if (routeName !== previous) {
    if (isValidRouteName(previous) && isValidRouteName(routeName)) trackScreen(previous, routeName);
    yield* put({ ...action, type: CHANGE_NAVIGATION_ROUTE_NAME });
  }
  const moduleName = getModuleNameFromRouteName(routeName);
  if (moduleName !== (yield* select(selectNavigationModuleName))) {
    yield* put({ ...action, moduleName, type: CHANGE_NAVIGATION_MODULE_NAME });
  }
}

/**
 * Names the first tab while the signed-in area is still loading. Which one that is depends on the
 * user's own order and on his rights, so both have to be there.
 */
export function* adjustInitialRouteNameSaga() {
  while (
    !(yield* select(selectIsUserStateRehydrated)) ||
    !(yield* select(selectControlFlagsAreKnown))
  ) {
    yield* take([userStateIsRehydrated.match, CONTROL_FLAGS_RECEIVED]);
  }
  const [first] = yield* select(selectNavigationTabBarItems);
  // Meanwhile the router may have got further, and have told so itself.
  if (first && !isValidRouteName(navigationService.getCurrentRouteName())) {
    yield* put(changeRouteName(first));
  }
}

export function* navigationSaga() {
  yield* takeLatest(ADJUST_INITIAL_ROUTE_NAME_SAGA, adjustInitialRouteNameSaga);
  yield* takeLatest(CHANGE_NAVIGATION_ROUTE_NAME_SAGA, changeRouteNameSaga);
}
