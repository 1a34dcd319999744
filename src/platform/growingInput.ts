import type { Ref } from 'react';
import type { TextInputInstance } from 'react-native';

export const growingInputStyle: object = {};

/** Phones grow a multiline input with its text. */
export const useGrowingInput = (): Ref<TextInputInstance> | undefined => undefined;
