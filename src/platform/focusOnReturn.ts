import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';

/** Devices know by themselves where the user was on a screen to which he comes back. */
export const useFocusOnReturn = (_isShown: boolean): Ref<ViewInstance> | undefined => undefined;
