import type { ValueOf } from '@/core/types';

export const BUTTON_TYPES = {
  DEFAULT: 'default',
  DESTRUCTIVE: 'destructive',
  PRIMARY: 'primary',
} as const;
export type BUTTON_TYPES = ValueOf<typeof BUTTON_TYPES>;

export const LABEL_BUTTON_TYPES = { CHECKBOX: 'checkbox', RADIO: 'radio' } as const;
export type LABEL_BUTTON_TYPES = ValueOf<typeof LABEL_BUTTON_TYPES>;
