import { createContext } from 'react';

/** The key of the enclosing list row. Rows are recycled, so reset local state when it changes. */
export const RowContext = createContext('');
