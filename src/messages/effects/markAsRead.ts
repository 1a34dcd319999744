import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { logger } from '@/core/logger';
import { showToast } from '@/core/state/toast';
import { apiAction, fetchApiAction } from '@/server/effects/apiCall';
import { isCustomError, isFinalRefusal, SessionEndedError } from '@/server/model/errors';
import { ROUTES } from '@/server/model/routes';
import { TextMessageStatus } from '@/vocabulary/messages';
import { hasTextType } from '../model/textMessages';
import { selectTextMessagesUnread } from '../state/conversations';
import {
  changeMarkState,
  isMarkedAllTextMessagesAsRead,
  markTextMessagesAsRead,
  refreshTextMessages,
  selectTextMessagesMarkStates,
  textMessagesResource,
} from '../state/textMessages';

/** After as many in a row, the service is taken to be down. */
const MAX_FAILURES = 3;

function* markOneSaga(id: string) {
  const request = apiAction.post(ROUTES.TEXT_MESSAGES, { routeSuffix: [id, 'markAsRead'] });
  yield* call(fetchApiAction, request);
  // Otherwise the message would look unread, and be marked again, until the next list arrives.
  const read = { readTime: new Date().toISOString(), status: TextMessageStatus.READ };
  yield* put(textMessagesResource.patch({ [id]: read }));
  yield* put(changeMarkState([id], undefined));
}

/**
 * Marks the messages one after the other. It goes on past a message that gets an error response,
 * and stops if the service is down or does not respond. Returns whether all were marked.
 */
export function* markTextMessagesAsReadSaga({
  isAutomatic,
  textMessagesUnread,
}: ReturnType<typeof markTextMessagesAsRead>): SagaGenerator<boolean> {
  const markStates = yield* select(selectTextMessagesMarkStates);
  const ids = textMessagesUnread
    .map(({ textMessageId }) => textMessageId)
    .filter((id) => markStates[id] !== 'pending');
  if (ids.length === 0) return true;
  yield* put(changeMarkState(ids, 'pending'));
  let marked = 0;
  let failures = 0;
  for (const [index, id] of ids.entries()) {
    try {
      yield* markOneSaga(id);
      marked += 1;
      failures = 0;
    } catch (error) {
      logger.warn(error);
      if (error instanceof SessionEndedError) return false;
      const isRefused = isCustomError(error) && isFinalRefusal(error.responseStatus);
      failures = isRefused ? 0 : failures + 1;
      if (!isCustomError(error) || failures === MAX_FAILURES) {
        yield* put(changeMarkState(ids.slice(index), 'failed'));
        break;
      }
      yield* put(changeMarkState([id], isRefused ? 'refused' : 'failed'));
    }
  }
  if (marked > 0) yield* put(refreshTextMessages());
  if (marked < ids.length && !isAutomatic) yield* put(showToast('cvl_an_error_occurred'));
  return marked === ids.length;
}

/** Leaves status and order reports unread. */
export function* markAllTextMessagesAsReadSaga() {
  const unread = yield* select(selectTextMessagesUnread);
  const texts = unread.filter(hasTextType);
  const isDone = yield* markTextMessagesAsReadSaga(markTextMessagesAsRead(texts));
  yield* put(isMarkedAllTextMessagesAsRead());
  if (isDone && texts.length < unread.length) {
    yield* put(showToast('app_messages_reports_left_unread', 'info'));
  }
}
