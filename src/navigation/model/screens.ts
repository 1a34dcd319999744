import type { ComponentType } from 'react';
import { logger } from '@/core/logger';
import { FAMILIES } from './families';
import {
  getModuleNameFromRouteName,
  NAVIGATOR_MAIN_ROUTE_SUFFIX,
  NAVIGATOR_ROUTE_NAMES,
  type RouteName,
} from './names';
import type { ScreenName, ScreenProps } from './params';

/** `() => import('./Orders')` */
export type Load<Props = object> = () => Promise<{ readonly default: ComponentType<Props> }>;

export type Screens = { readonly [Name in ScreenName]?: Load<ScreenProps<Name>> };
export type TestIds = Readonly<Partial<Record<RouteName, string>>>;

export interface Screen {
  readonly load: Load;
  readonly routeName: RouteName;
  readonly testId?: string;
}

const ROUTE_NAMES = [...new Set(Object.values(NAVIGATOR_ROUTE_NAMES))];

const FAMILY_BY_ROUTE = new Map(
  Object.entries(FAMILIES).flatMap(([row, routes]) =>
    routes.map((route): [RouteName, string] => [route, row.replace(/\..*/, '')]),
  ),
);

let screens: readonly Screen[] = [];
const components = new WeakMap<Load, ComponentType<object>>();

/** Called once by the root, before the first render. */
export function registerScreens(table: Screens, testIds: TestIds = {}): void {
  // From here on props are untyped: `Screens` and `navigate` have checked both ends.
  const loaders = table as Readonly<Record<string, Load | undefined>>;
  screens = ROUTE_NAMES.flatMap((routeName) => {
    const load = loaders[FAMILY_BY_ROUTE.get(routeName) ?? routeName];
    return load ? { load, routeName, testId: testIds[routeName] } : [];
  });
}

export const getModuleScreens = (moduleName: string): readonly Screen[] =>
  screens.filter(({ routeName }) => getModuleNameFromRouteName(routeName) === moduleName);

export const hasScreen = (name: string): boolean =>
  screens.some(({ routeName }) => routeName === name);

export const getLoadedComponent = (load: Load) => components.get(load);

export async function loadComponent(load: Load): Promise<void> {
  components.set(load, (await load()).default);
}

/** Loads every screen that is still missing, so that it opens at once and without the network. */
export async function preloadScreens(): Promise<void> {
  // The main screens first: on a slow connection, whoever signs in would wait for all the others.
  const mainScreens = screens.filter(({ routeName }) =>
    routeName.endsWith(NAVIGATOR_MAIN_ROUTE_SUFFIX),
  );
  for (const load of new Set([...mainScreens, ...screens].map(({ load }) => load))) {
    if (components.has(load)) continue;
    loadComponent(load).catch((error) => logger.warn('Navigation: Preloading failed', error));
    // On phones `import()` evaluates the module synchronously: yield between screens.
    await new Promise((resolve) => setTimeout(resolve, 0));
  }
}
