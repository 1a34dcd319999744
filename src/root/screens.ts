import type { Screens, TestIds } from '@/navigation/model/screens';
import AuthMain from '@/signIn/screens/AuthMain';

/** Every screen, by family or route. Each module's stack is derived from this table. */
export const SCREENS: Screens = {
  // In the main bundle: the form has to appear even if the network drops right after the page loads.
  'auth/main': async () => ({ default: AuthMain }),
  'auth/about': () => import('@/signIn/screens/AuthAbout'),
  'lite/main': () => import('@/navigation/screens/LiteHint'),

  'objects/main': () => import('@/objects/screens/ObjectsMain'),
  objectDetails: () => import('@/objects/screens/ObjectsDetails'),
  objectFilter: () => import('@/objects/screens/ObjectsFilter'),
  objectFilterGroups: () => import('@/objects/screens/ObjectsFilterGroups'),

  'more/main': () => import('@/settings/screens/MoreMain'),
  'more/about': () => import('@/settings/screens/MoreAbout'),
  'more/copyright': () => import('@/settings/screens/MoreCopyright'),
  'more/debug': () => import('@/settings/screens/MoreDebug'),

  'settings/main': () => import('@/settings/screens/SettingsMain'),
  'settings/appearance': () => import('@/settings/screens/SettingsAppearance'),
  'settings/general': () => import('@/settings/screens/SettingsGeneral'),
  'settings/messages': () => import('@/settings/screens/SettingsMessages'),
};

/** The test ID of a screen's frame. By route, because it differs within a family. */
export const SCREEN_TEST_IDS: TestIds = {
  'auth/about': 'cannot-login-screen',
  'auth/main': 'login-screen',
  'more/main': 'more-main-screen',
  'objects/main': 'vehicles-main-screen',
};
