import { call, delay, put, race, type SagaGenerator, select, take } from 'typed-redux-saga';
import { selectMeUserId } from '@/account/state/me';
import { logger } from '@/core/logger';
import { matchReadEnd } from '@/core/resource/actions';
import { showToast } from '@/core/state/toast';
import { isIos } from '@/platform/device';
import { apiAction, fetchApiAction } from '@/server/effects/apiCall';
import { mayHaveBeenProcessed, NotSentError, SessionEndedError } from '@/server/model/errors';
import { ROUTES } from '@/server/model/routes';
import { TextMessageCommunicatorType } from '@/vocabulary/messages';
import { isSendableText } from '../model/textMessages';
import {
  changeMessageModuleIsSending,
  changeMessageModuleText,
  createSelectMessagesModuleMessageStatusSending,
  createSelectMessagesModuleMessageText,
} from '../state/messagesModule';
import {
  refreshTextMessages,
  selectTextMessagesData,
  type sendTextMessage,
  textMessagesResource,
} from '../state/textMessages';

/** Limits how long the send button stays blocked if the service does not respond. */
const RELOAD_TIMEOUT = 6000;
/** The press makes iOS correct the last word, but the new text arrives after the press. */
const AUTOCORRECTION_DELAY = 100;

/** Returns whether the message was sent. A failure shows a toast. */
function* postSaga(objectId: string, text: string): SagaGenerator<boolean> {
  const known = yield* select(selectTextMessagesData);
  const userId = yield* select(selectMeUserId);
  const payload = [
    { receiver: { objectId, type: TextMessageCommunicatorType.UNIT, userId }, text },
  ];
  try {
    const request = apiAction.post(ROUTES.TEXT_MESSAGES, { payload, routeSuffix: 'send' });
    yield* call(fetchApiAction, request);
    yield* put(refreshTextMessages());
    return true;
  } catch (error) {
    logger.warn(error);
    if (error instanceof SessionEndedError) return false;
    if (error instanceof NotSentError) {
      yield* put(showToast('cvl_no-internet-connection'));
      return false;
    }
    if (!mayHaveBeenProcessed(error)) {
      yield* put(showToast('cvl_an_error_occurred'));
      return false;
    }
  }

  // The service may have accepted the message, so look for it before the user can send it again.
  yield* put(showToast('app_message_unconfirmed'));
  yield* put(refreshTextMessages());
  yield* race([take(matchReadEnd(textMessagesResource)), delay(RELOAD_TIMEOUT)]);
  return Object.entries(yield* select(selectTextMessagesData)).some(
    ([id, message]) =>
      !known[id] &&
      message.text === text &&
      message.receiver?.objectId === objectId &&
      message.sender?.userId === userId,
  );
}

export function* sendTextMessageSaga({
  message: { messageText, objectId },
}: ReturnType<typeof sendTextMessage>) {
  const isSending = yield* select(createSelectMessagesModuleMessageStatusSending(objectId));
  if (isSending || !isSendableText(messageText)) return;
  yield* put(changeMessageModuleIsSending(true, objectId));
  if (isIos()) yield* delay(AUTOCORRECTION_DELAY);
  const selectDraft = createSelectMessagesModuleMessageText(objectId);
  const text = yield* select(selectDraft);
  const isSent = isSendableText(text) && (yield* postSaga(objectId, text));
  // The user may have gone on typing.
  const draft = yield* select(selectDraft);
  if (isSent && draft.startsWith(text)) {
    const rest = draft.slice(text.length).trimStart();
    yield* put(changeMessageModuleText(rest, objectId));
  }
  yield* put(changeMessageModuleIsSending(false, objectId));
}
