import { defineAction } from '../defineAction';
import { defineSlice } from '../defineSlice';

export type ToastLevel = 'error' | 'info' | 'warning';

export interface ToastState {
  /** Increases with each toast, so that the same text can be shown twice in a row. */
  readonly id: number;
  readonly level: ToastLevel;
  /** A translation key; empty while no toast is shown. */
  readonly textKey: string;
}

export const showToast = defineAction(
  'toast/SHOW',
  (textKey: string, level: ToastLevel = 'error') => ({ level, textKey }),
);
export const hideToast = defineAction('toast/HIDE');

export const toastSlice = defineSlice<ToastState>({
  name: 'toast',
  initialState: { id: 0, level: 'info', textKey: '' },
  handlers: (on) => [
    on(showToast, ({ id }, { level, textKey }) => ({ id: id + 1, level, textKey })),
    on(hideToast, (toast) => ({ ...toast, textKey: '' })),
  ],
});

export const selectToast = toastSlice.select;
