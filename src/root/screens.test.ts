import { FAMILIES } from '@/navigation/model/families';
import { getModuleNameFromRouteName } from '@/navigation/model/names';
import { navigationService } from '@/navigation/model/navigationService';
import { getRoutesWithoutScreen, registerScreens } from '@/navigation/model/screens';
import { SCREENS } from './screens';

test('a route is in one family at most, and a row has one route per module', () => {
  const rows = Object.values(FAMILIES);
  expect(rows.flat()).toEqual([...new Set(rows.flat())]);
  for (const modules of rows.map((routes) => routes.map(getModuleNameFromRouteName))) {
    expect(modules).toEqual([...new Set(modules)]);
  }
});

test('one entry gives a screen to every route of its family', () => {
  registerScreens({ objectFilter: SCREENS.objectFilter });
  const missing = getRoutesWithoutScreen();
  expect(missing).toContain('objects/main');
  expect(missing).not.toContain('map/filter');
  expect(missing).not.toContain('objects/filter');
});

/** Never called: `tsc` fails if one of these mistakes starts to compile. */
function _mistakes(eitherRoute: 'objects/main' | 'objects/details') {
  const { navigate, replaceScreen } = navigationService;
  // @ts-expect-error: misspelt route
  navigate('objects/detials', { objectId: '1' });
  // @ts-expect-error: misspelt parameter
  navigate('objects/details', { objectID: '1' });
  // @ts-expect-error: missing parameters
  replaceScreen('objectDetails');
  // @ts-expect-error: the route takes no parameters
  navigate('more/about', { objectId: '1' });
  // @ts-expect-error: one of the routes needs parameters
  navigate(eitherRoute);
  // @ts-expect-error: the screen needs a prop that its route does not have
  registerScreens({ 'more/about': () => import('@/objectDetails/screens/ObjectsDetails') });
}
