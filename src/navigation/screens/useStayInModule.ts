/*
 * Remembers which module was open, and with which stack, at the last navigation event. When the
 * tab lists change, that stack goes to restoreModule if the module has changed sides.
 */
import { useEffect, useRef } from 'react';
import { isValidModuleName, type ModuleName, NAVIGATOR_MODULE_NAMES } from '../model/names';
import { navigationRef, restoreModule, type StackRoutes } from '../model/navigationService';

interface OpenModule {
  readonly isTab: boolean;
  readonly name: ModuleName;
  readonly routes: StackRoutes;
}

function getOpenModule(): OpenModule | undefined {
  const tabs = navigationRef.getRootState()?.routes[0]?.state;
  const tab = tabs?.routes[tabs.index ?? 0];
  const isTab = tab?.name !== NAVIGATOR_MODULE_NAMES.MORE_MODULE;
  // Below "more" the open module is the top route of that tab's own stack; otherwise the tab is
  // the module itself.
  const module = isTab ? tab : tab?.state?.routes.at(-1);
  return module?.state && isValidModuleName(module.name)
    ? { isTab, name: module.name, routes: module.state.routes }
    : undefined;
}

/** Keeps the user on their screen when its module moves between the tab bar and "more". */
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
    // A former tab is looked up among the "more" items and the reverse, so a reorder within one
    // side restores nothing.
    if ((isTab ? moreItems : tabItems).includes(name)) restoreModule(name, routes);
  }, [moreItems, tabItems]);
}
