import { useEffect, useRef } from 'react';
import { isValidModuleName, NAVIGATOR_MODULE_NAMES } from '../model/names';
import { navigationRef, navigationService } from '../model/navigationService';

type Routes = readonly { readonly name: string; readonly params?: object }[];

interface OpenModule {
  readonly isTab: boolean;
  readonly name: string;
  readonly routes: Routes;
}

/** The module in which the user is, with the screens that lie on each other there. */
function getOpenModule(): OpenModule | undefined {
  const tabs = navigationRef.getRootState()?.routes[0]?.state;
  const tab = tabs?.routes[tabs.index ?? 0];
  const isTab = tab?.name !== NAVIGATOR_MODULE_NAMES.MORE_MODULE;
  const module = isTab ? tab : tab?.state?.routes.at(-1);
  return module?.state && isValidModuleName(module.name)
    ? { isTab, name: module.name, routes: module.state.routes }
    : undefined;
}

/**
 * When the module that the user is in gets a tab of its own, or loses it to "more", he finds himself
 * on the same screen as before.
 */
export function useStayInModule(tabItems: readonly string[], moreItems: readonly string[]): void {
  const openModule = useRef<OpenModule>(undefined);
  useEffect(
    () =>
      navigationRef.addListener('state', () => {
        openModule.current = getOpenModule();
      }),
    [],
  );
  useEffect(() => {
    if (!openModule.current) return;
    const { isTab, name, routes } = openModule.current;
    if (!(isTab ? moreItems : tabItems).includes(name)) return;
    const state = { routes: routes.map(({ name, params }) => ({ name, params })) };
    navigationService.navigate(name, { state }, false);
  }, [moreItems, tabItems]);
}
