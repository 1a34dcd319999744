import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';

/** Phones restore the focus natively when the user returns to a screen. */
export const useFocusOnReturn = (_isShown: boolean): Ref<ViewInstance> | undefined => undefined;
