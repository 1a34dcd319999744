import { createContext } from 'react';

/** The key of the list row around a widget. What a widget remembers belongs to one key. */
export const RowContext = createContext('');
