import { createContext } from 'react';

/** What a header's back arrow does unless the header has its own `onPress`. */
export const BackContext = createContext<(() => void) | undefined>(undefined);
