import { createContext } from 'react';

/**
 * What a header's back arrow does unless the header has its own `onPress`. `undefined` where there is
 * no way back, and so no arrow.
 */
export const BackContext = createContext<(() => void) | undefined>(undefined);
