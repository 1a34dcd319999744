import type { ReactNode } from 'react';
import type { Load } from '../model/modules';
import {
  NavigatorScreenConnected,
  type NavigatorScreenProps,
} from '../widgets/NavigatorScreenConnected';

/** Draws a screen for the route that opened it. */
export type RenderScreen = (screen: { route: { readonly params?: object } }) => ReactNode;

/**
 * A screen for a `ModuleNavigator`. Its content is loaded when the screen is first shown, and takes
 * the route's parameters as its properties.
 */
export const createScreen =
  <Params extends object>(
    loadContent: Load<Params>,
    frame: Pick<NavigatorScreenProps<Params>, 'hasLightBars' | 'testId'> = {},
  ): RenderScreen =>
  ({ route }) => (
    <NavigatorScreenConnected
      {...frame}
      loadContent={loadContent}
      params={route.params as Params}
    />
  );
