import { type RefObject, useRef } from 'react';
import type { TextInputInstance } from 'react-native';

export const growingInputStyle: object = {};

/** Phones grow a multiline input with its text. */
export const useGrowingInput = (): RefObject<TextInputInstance | null> => useRef(null);
