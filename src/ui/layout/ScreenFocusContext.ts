import { createContext } from 'react';

/** False in a screen that is hidden by another one. Always true outside screens. */
export const ScreenFocusContext = createContext(true);
