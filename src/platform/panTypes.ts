import type { ReactNode } from 'react';
import type { Animated, ViewProps } from 'react-native';

/** Along the pan's axis, in pixels and pixels per second. */
export interface PanRelease {
  readonly translation: number;
  readonly velocity: number;
}

export interface PanHandlers {
  /** Also called when the system cancels the pan. A pan never presses what it started on. */
  onEnd: (release: PanRelease) => void;
  /**
   * Receives the translation since `onStart`. On phones, an animated value follows the finger even
   * while JavaScript is busy.
   */
  onMove: Animated.Value | ((translation: number) => void);
  /** `direction` is negative for a pan up or to the left. */
  onStart?: (direction: number) => void;
}

export interface PanViewProps extends PanHandlers {
  /** A horizontal pan gives way to vertical movement, so that a list around it still scrolls. */
  axis: 'x' | 'y';
  children: ReactNode;
  style?: Animated.AnimatedProps<ViewProps>['style'];
  /** Identifies the gesture in native tests. */
  testID?: string;
}

/** How far the finger moves along an axis before that counts as a pan. */
export const PAN_THRESHOLD = { x: 10, y: 8 } as const;
