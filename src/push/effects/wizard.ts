/*
 * Estimates how many notifications a day each wizard category would bring, and picks the toast
 * that follows the wizard's closing. A request for estimates starts one call per category, and
 * each result goes into the wizard's state, where the next request looks before calling again. The
 * closing is handled apart from that, from the state alone.
 */
import { all, call, put, select, takeEvery, takeLeading } from 'typed-redux-saga';
import type { ActionOf } from '@/core/defineAction';
import { getArrayLength } from '@/core/lists';
import { logger } from '@/core/logger';
import { showToast } from '@/core/state/toast';
import type { State } from '@/core/types';
import { getLast7Days, intervalToString } from '@/intl/model/intervals';
import { FETCH_REQUEST_LIMIT as limit } from '@/messages/model/textMessages';
import { type ApiCall, apiAction, fetchApiAction } from '@/server/effects/apiCall';
import { ROUTES } from '@/server/model/routes';
import { TextMessageType } from '@/vocabulary/messages';
import type { Category } from '../model/topics';
import { selectCategories } from '../state/categories';
import { selectIsCategoryEnabled } from '../state/pushNotificationSubscriptions';
import {
  hidePushNotificationWizard,
  receivePerDayEstimate,
  requestPerDayEstimates,
  selectPushNotificationWizardIsIntroVisible,
  selectPushNotificationWizardPerDay,
  selectPushNotificationWizardUserHasChangedSettings,
  selectWizardCategories,
} from '../state/pushNotificationWizard';

const DAYS = 7;

function getEstimateRequest({ messageTypes }: Category): ApiCall {
  const interval = intervalToString(getLast7Days());
  return messageTypes
    ? apiAction.get(ROUTES.OBJECT_EVENTS, {
        query: { limit, 'eventTime-interval': interval, messageType: messageTypes.join() },
      })
    : apiAction.get(ROUTES.TEXT_MESSAGES, {
        query: { limit, 'time-interval': interval, type: TextMessageType.TEXT },
        routeSuffix: 'findTextMessagesByTime',
      });
}

function* estimate(category: Category) {
  try {
    // An estimate of 0 is falsy like a missing one, so both are requested again.
    if ((yield* select(selectPushNotificationWizardPerDay))[category.id]) return;
    const { body } = yield* call(fetchApiAction, getEstimateRequest(category));
    // Rounds up, so a single entry already gives 1 and only an empty answer gives 0.
    yield* put(receivePerDayEstimate(category.id, Math.ceil(getArrayLength(body) / DAYS)));
  } catch (error) {
    // Caught per category, because an error that reached `all` would cancel the other estimates
    // too.
    logger.warn(error);
  }
}

/** A user who did not come from the settings is told where to change their choices. */
function* confirmChoices({ outcome }: ActionOf<typeof hidePushNotificationWizard>) {
  const state: State = yield* select();
  // The reducers have handled the hide action by now, so the state must still tell whether the
  // intro was shown.
  if (!outcome || !selectPushNotificationWizardIsIntroVisible(state)) return;
  // Checked before the outcome: a user who aborts with every topic off gets this toast, not the
  // one about changed settings.
  if (!selectCategories(state).some((category) => selectIsCategoryEnabled(state, category))) {
    yield* put(showToast('cvl_welcome_wizard_toast_no_topics_enabled', 'info'));
  } else if (outcome === 'aborted' && selectPushNotificationWizardUserHasChangedSettings(state)) {
    yield* put(showToast('cvl_welcome_wizard_toast', 'info'));
  }
}

export function* pushNotificationWizardSaga() {
  // Further requests are ignored while the estimates are running, so none is sent twice.
  yield* takeLeading(requestPerDayEstimates.match, function* () {
    yield* all((yield* select(selectWizardCategories)).map((category) => call(estimate, category)));
  });
  yield* takeEvery(hidePushNotificationWizard.match, confirmChoices);
}
