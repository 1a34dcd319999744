/*
 * Keeps the wizard's state: whether it is open and starts with the intro, the daily estimates, and
 * whether the user changed a setting. The reducers return just the fields that change.
 * `requestPerDayEstimates` changes no state here; estimates enter it through
 * `receivePerDayEstimate`, one category at a time. The wizard shows only if its stored flag and
 * the permission selectors agree, so losing a permission hides an open wizard.
 */
import { createSelector } from 'reselect';
import {
  selectHasLiteControlFlag,
  selectHasViewPushNotificationsControlFlag,
  selectHasWelcomeWizardControlFlag,
} from '@/account/state/permissions';
import { createModuleState } from '@/core/createModuleState';
import { defineAction } from '@/core/defineAction';
import type { State } from '@/core/types';
import type { CategoryId } from '../model/topics';
import { selectCategories } from './categories';
import { selectIsPushNotificationsAccepted } from './pushNotificationSettings';

interface WizardData {
  readonly isIntroVisible: boolean;
  readonly isVisible: boolean;
  /** Estimated notifications per day. */
  readonly perDay: Readonly<Partial<Record<CategoryId, number>>>;
  readonly userHasChangedSettings: boolean;
}

const wizard = createModuleState<WizardData>({
  name: 'pushNotificationWizard',
  initialData: {
    isIntroVisible: true,
    isVisible: false,
    perDay: {},
    userHasChangedSettings: false,
  },
  cache: { scope: 'user' },
});

export const pushNotificationWizardSlice = wizard.slice;

export const showPushNotificationWizard = wizard.createAction(
  'SHOW_PUSH_NOTIFICATION_WIZARD',
  (options: { withIntro: boolean }) => options,
  (_, { withIntro }) => ({ isIntroVisible: withIntro, isVisible: true }),
);
/**
 * The outcome travels with the action but is not stored. Estimates and `userHasChangedSettings`
 * stay as they are after closing.
 */
export const hidePushNotificationWizard = wizard.createAction(
  'HIDE_PUSH_NOTIFICATION_WIZARD',
  (outcome?: 'aborted' | 'completed') => ({ outcome }),
  () => ({ isVisible: false }),
);
export const userChangedSettings = wizard.createAction(
  'USER_CHANGED_SETTINGS',
  () => ({}),
  () => ({ userHasChangedSettings: true }),
);
export const requestPerDayEstimates = defineAction('pushNotificationWizard/REQUEST_PER_DAY');
/**
 * Copies the map before it sets one key, so estimates can arrive in any order, and a second one
 * for a category replaces the first.
 */
export const receivePerDayEstimate = wizard.createAction(
  'RECEIVE_PER_DAY',
  (categoryId: CategoryId, count: number) => ({ categoryId, count }),
  ({ perDay }, { categoryId, count }) => ({ perDay: { ...perDay, [categoryId]: count } }),
);

export const selectPushNotificationWizardIsIntroVisible = wizard.createSelect('isIntroVisible');
export const selectPushNotificationWizardPerDay = wizard.createSelect('perDay');
export const selectPushNotificationWizardUserHasChangedSettings =
  wizard.createSelect('userHasChangedSettings');

/**
 * Sorts a copy, because `sort` works in place and would reorder the array that belongs to
 * `selectCategories`.
 */
export const selectWizardCategories = createSelector([selectCategories], (categories) =>
  [...categories].sort((a, b) => a.wizard.position - b.wizard.position),
);

export const selectCanShowPushNotificationWizard = (state: State): boolean =>
  selectIsPushNotificationsAccepted(state) &&
  selectHasWelcomeWizardControlFlag(state) &&
  selectHasViewPushNotificationsControlFlag(state) &&
  !selectHasLiteControlFlag(state);

export const selectPushNotificationWizardIsVisible = (state: State): boolean =>
  wizard.slice.select(state).data.isVisible && selectCanShowPushNotificationWizard(state);
