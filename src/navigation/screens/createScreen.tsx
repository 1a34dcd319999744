import { type ComponentType, lazy, type ReactNode } from 'react';
import {
  NavigatorScreenConnected,
  type NavigatorScreenProps,
} from '../widgets/NavigatorScreenConnected';
import { StyledSuspense } from '../widgets/StyledSuspense';

/** Draws a screen for the route that opened it. */
export type RenderScreen = (screen: { route: { readonly params?: object } }) => ReactNode;

/**
 * A screen for a `ModuleNavigator`. Its content is loaded when the screen is first shown, and takes
 * the route's parameters as its properties.
 */
export function createScreen<Params extends object>(
  loadContent: () => Promise<{ default: ComponentType<Params> }>,
  frame: Omit<NavigatorScreenProps, 'children'> = {},
): RenderScreen {
  const Content = lazy(loadContent);
  return ({ route }) => (
    <NavigatorScreenConnected {...frame}>
      <StyledSuspense>
        <Content {...(route.params as Params)} />
      </StyledSuspense>
    </NavigatorScreenConnected>
  );
}
