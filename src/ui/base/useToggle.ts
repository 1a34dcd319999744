import { useReducer } from 'react';

export const useToggle = (initial = false): [boolean, () => void] =>
  useReducer((value: boolean) => !value, initial);
