import { createContext } from 'react';

/** The key of the list row around a widget. A widget that remembers something begins anew with it. */
export const RowContext = createContext('');
