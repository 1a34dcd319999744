/*
 * Registers the sign-in and help screens under their route names. Each `import()` sits inside a
 * function, so a screen's module is requested only when that function is called.
 */
import { NAVIGATOR_ROUTE_NAMES } from '@/navigation/model/names';
import { createModuleNavigator } from '@/navigation/screens/createModuleNavigator';
import { createScreen } from '@/navigation/screens/createScreen';

export const AuthNavigator = createModuleNavigator({
  [NAVIGATOR_ROUTE_NAMES.AUTH_SCREEN_MAIN]: createScreen(() => import('./AuthMain'), {
    testId: 'login-screen',
    hasLightBars: true,
  }),
  [NAVIGATOR_ROUTE_NAMES.AUTH_SCREEN_ABOUT]: createScreen(() => import('./AuthAbout'), {
    testId: 'cannot-login-screen',
    hasLightBars: true,
  }),
});
