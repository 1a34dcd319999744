import { takeEvery, takeLeading } from 'typed-redux-saga';
import {
  markAllTextMessagesAsRead,
  markTextMessagesAsRead,
  sendTextMessage,
} from '../state/textMessages';
import { markAllTextMessagesAsReadSaga, markTextMessagesAsReadSaga } from './markAsRead';
import { sendTextMessageSaga } from './send';

export function* textMessagesSaga() {
  yield* takeEvery(markTextMessagesAsRead.match, markTextMessagesAsReadSaga);
  yield* takeLeading(markAllTextMessagesAsRead.match, markAllTextMessagesAsReadSaga);
  yield* takeEvery(sendTextMessage.match, sendTextMessageSaga);
}
