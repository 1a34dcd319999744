import { put, select, take, takeLatest } from 'typed-redux-saga';
import { receiveControlFlags, selectControlFlagsAreKnown } from '@/account/state/controlFlags';
import type { ActionOf } from '@/core/defineAction';
import { selectIsUserStateRehydrated, userStateIsRehydrated } from '@/core/state/app';
import { trackScreen } from '@/platform/trackEvent';
import { getModuleNameFromRouteName, isValidRouteName } from '../model/names';
import { navigationService } from '../model/navigationService';
import {
  adjustInitialRouteName,
  changeRouteName,
  moduleNameChanged,
  routeNameChanged,
  selectNavigationModuleName,
  selectNavigationRouteName,
} from '../state/navigation';
import { selectNavigationTabBarItems } from '../state/tabs';

/** The route is stored first, so that it is up to date when the module changes. */
function* changeRouteNameSaga({ routeName }: ActionOf<typeof changeRouteName>) {
  const previous = yield* select(selectNavigationRouteName);
  if (routeName !== previous) {
    if (isValidRouteName(previous) && isValidRouteName(routeName)) trackScreen(previous, routeName);
    yield* put(routeNameChanged(routeName));
  }
  const moduleName = getModuleNameFromRouteName(routeName);
  if (moduleName !== (yield* select(selectNavigationModuleName))) {
    yield* put(moduleNameChanged(moduleName));
  }
}

/**
 * Sets the route to the first tab while the signed-in area is still loading. That needs both the
 * user's order of modules and their permissions.
 */
function* adjustInitialRouteNameSaga() {
  while (
    !(yield* select(selectIsUserStateRehydrated)) ||
    !(yield* select(selectControlFlagsAreKnown))
  ) {
    yield* take([userStateIsRehydrated.match, receiveControlFlags.match]);
  }
  const [first] = yield* select(selectNavigationTabBarItems);
  // The router may have reported a route in the meantime.
  if (first && !isValidRouteName(navigationService.getCurrentRouteName())) {
    yield* put(changeRouteName(first));
  }
}

export function* navigationSaga() {
  yield* takeLatest(adjustInitialRouteName.match, adjustInitialRouteNameSaga);
  yield* takeLatest(changeRouteName.match, changeRouteNameSaga);
}
