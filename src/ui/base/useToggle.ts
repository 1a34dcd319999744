import { useReducer } from 'react';

/** A flag and the function that flips it. */
export const useToggle = (initial = false): [boolean, () => void] =>
  useReducer((value: boolean) => !value, initial);
