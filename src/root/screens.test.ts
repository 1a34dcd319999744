import { FAMILIES } from '@/navigation/model/families';
import { getModuleNameFromRouteName, NAVIGATOR_ROUTE_NAMES } from '@/navigation/model/names';
import { navigationService } from '@/navigation/model/navigationService';
import { hasScreen, registerScreens } from '@/navigation/model/screens';
import { SCREENS } from './screens';

const ROUTE_NAMES = [...new Set(Object.values(NAVIGATOR_ROUTE_NAMES))];

test('every route has a screen', () => {
  registerScreens(SCREENS);
  expect(ROUTE_NAMES.filter((name) => !hasScreen(name))).toEqual([]);
});

test('a route is in one family at most, and a row has one route per module', () => {
  const rows = Object.values(FAMILIES);
  expect(rows.flat()).toEqual([...new Set(rows.flat())]);
  for (const modules of rows.map((routes) => routes.map(getModuleNameFromRouteName))) {
    expect(modules).toEqual([...new Set(modules)]);
  }
});

test('one entry gives a screen to every route of its family', () => {
  registerScreens({ objectFilter: SCREENS.objectFilter });
  expect(ROUTE_NAMES.filter(hasScreen).sort()).toEqual(['map/filter', 'objects/filter']);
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
