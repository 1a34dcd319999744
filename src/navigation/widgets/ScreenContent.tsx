import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { logger } from '@/core/logger';
import { LoadingScreen } from '@/ui/base/LoadingScreen';
import { getModuleNameFromRouteName } from '../model/names';
import { getLoadedComponent, loadComponent, type Screen } from '../model/screens';
import { selectNavigationModuleName } from '../state/navigation';

interface ScreenContentProps {
  isFocused: boolean;
  params?: object;
  screen: Screen;
}

const RETRY_DELAY = 3000;

/**
 * Mounts a screen's component when the screen is first focused, loading its code if necessary.
 * `React.lazy` would show the fallback for at least 300 ms.
 */
export function ScreenContent({ isFocused, params, screen }: ScreenContentProps) {
  const { load, routeName } = screen;
  // On entering a module the store lags by one commit. Mounting in the effect below keeps the screen
  // from starting with the previous module's state.
  const isModuleCurrent =
    useSelector(selectNavigationModuleName) === getModuleNameFromRouteName(routeName);
  const [Content, setContent] = useState(() =>
    isFocused && isModuleCurrent ? getLoadedComponent(load) : undefined,
  );

  useEffect(() => {
    if (Content || !isFocused) return;
    let isActive = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const mount = () => {
      if (!isActive) return;
      const component = getLoadedComponent(load);
      if (component) return setContent(() => component);
      loadComponent(load).then(mount, (error) => {
        logger.warn(`Navigation: The code of ${routeName} did not load`, error);
        if (isActive) timer = setTimeout(mount, RETRY_DELAY);
      });
    };
    mount();
    return () => {
      isActive = false;
      clearTimeout(timer);
    };
  }, [Content, isFocused, load, routeName]);

  if (Content) return <Content {...params} />;
  return isFocused && !getLoadedComponent(load) ? <LoadingScreen /> : null;
}
