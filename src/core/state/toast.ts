import type { SliceReducer } from '../reducers';
import { createSelectorForResource } from '../resource/selectors';

/** The one message that lies over whatever screen is shown. */
export const TOAST_RESOURCE_NAME = 'toast';

export type ToastLevel = 'error' | 'info' | 'warning';

export interface ToastState {
  /** A new one for each message: two that read the same are two. */
  readonly id: number;
  readonly level: ToastLevel;
  /** The translation key of the text; empty while there is nothing to say. */
  readonly textKey: string;
}

export const INITIAL_STATE: ToastState = { id: 0, level: 'info', textKey: '' };

export const SHOW_TOAST = 'toast/SHOW';
export const HIDE_TOAST = 'toast/HIDE';

export const showToast = (textKey: string, level: ToastLevel = 'error') => ({
  type: SHOW_TOAST,
  level,
  textKey,
});
export const hideToast = () => ({ type: HIDE_TOAST });

export const handleToast: SliceReducer<ToastState> = (state = INITIAL_STATE, action) => {
  switch (action.type) {
    case SHOW_TOAST: {
      const { level, textKey } = action as ReturnType<typeof showToast>;
      return { id: state.id + 1, level, textKey };
    }
    case HIDE_TOAST:
      return { ...state, textKey: '' };
    default:
      return state;
  }
};
export const toastReducer = { [TOAST_RESOURCE_NAME]: handleToast };

export const selectToast = createSelectorForResource(TOAST_RESOURCE_NAME, INITIAL_STATE);
