import { NAVIGATOR_ROUTE_NAMES } from '../model/names';
import { createModuleNavigator } from './createModuleNavigator';
import { createScreen } from './createScreen';

/** All that a lite account gets to see. */
export const LiteNavigator = createModuleNavigator({
  [NAVIGATOR_ROUTE_NAMES.LITE_SCREEN_MAIN]: createScreen(() => import('./LiteHint'), {
    hasLightBars: true,
  }),
});
