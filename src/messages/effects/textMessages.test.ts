import { meResource } from '@/account/state/me';
import { selectToast } from '@/core/state/toast';
import { objectsResource } from '@/objects/state/objects';
import { createFeatureStore } from '@/testing/testFeature';
import { createResponse, type ResponseSpec } from '@/testing/testService';
import { selectTextMessagesUnread } from '../state/conversations';
import {
  changeMessageModuleText,
  createSelectMessagesModuleMessageStatusSending,
  createSelectMessagesModuleMessageText,
  messagesModuleSlice,
} from '../state/messagesModule';
import {
  markAllTextMessagesAsRead,
  markTextMessagesAsRead,
  requestTextMessages,
  selectTextMessagesIsMarkingAllAsRead,
  selectTextMessagesMarkStates,
  sendTextMessage,
  textMessagesResource,
} from '../state/textMessages';
import { textMessagesSaga } from './textMessages';

const service = jest.fn<Promise<Response>, [string, RequestInit]>();
let store: ReturnType<typeof createFeatureStore>;

const settle = () => jest.advanceTimersByTimeAsync(1000);
const respond = (...responses: ResponseSpec[]) => {
  for (const response of responses) service.mockResolvedValueOnce(createResponse(response));
};
const getRequests = () =>
  service.mock.calls.map(([url, { method }]) => `${method} ${url.split(/\/api\/|\?/)[1]}`);
const getToast = () => selectToast(store.getState()).textKey;
const OK = { status: 204 };

beforeEach(() => {
  jest.useFakeTimers();
  // Any request that a test does not respond to stays open.
  service.mockReset().mockReturnValue(new Promise(() => {}));
  globalThis.fetch = service as unknown as typeof fetch;
  store = createFeatureStore(
    [meResource, messagesModuleSlice, objectsResource, textMessagesResource],
    textMessagesSaga,
  );
  store.dispatch(meResource.receive({ userId: 'me' }));
  store.dispatch(objectsResource.receive([{ objectId: 'a' }]));
});
afterEach(() => jest.useRealTimers());

test('requests the last days, conditionally once it has the list', async () => {
  respond({ body: [{ textMessageId: 'm' }], headers: { etag: '"1"' } });
  store.dispatch(requestTextMessages());
  await settle();
  store.dispatch(requestTextMessages());
  await settle();
  const [url, { headers } = {}] = service.mock.calls[1] ?? [];
  expect(url).toMatch(/\?limit=10000&creationTime-interval=.+Z\/.+Z&orderBy=creationTime-desc$/);
  expect(new Headers(headers).get('if-none-match')).toBe('"1"');
});

describe('sending', () => {
  const getDraft = () => createSelectMessagesModuleMessageText('a')(store.getState());
  const isSending = () => createSelectMessagesModuleMessageStatusSending('a')(store.getState());
  function send(messageText: string) {
    store.dispatch(changeMessageModuleText(messageText, 'a'));
    store.dispatch(sendTextMessage({ messageText, objectId: 'a' }));
  }

  test('posts the text as typed, once, then clears the draft and reloads', async () => {
    respond(OK);
    send(' abc ');
    send(' abc ');
    await settle();
    expect(getRequests()).toEqual(['POST textMessages/send', 'GET textMessages']);
    expect(service.mock.calls[0]?.[1].body).toBe(
      '[{"receiver":{"objectId":"a","type":"UNIT","userId":"me"},"text":" abc "}]',
    );
    expect([getDraft(), isSending()]).toEqual(['', false]);
  });

  test('ignores a text of blanks', async () => {
    send(' \n ');
    await settle();
    expect(getRequests()).toEqual([]);
  });

  test.each([
    ['and also', 'and also'],
    ['abc\nand also', 'and also'],
  ])('keeps what was typed during the request: %j', async (typed, draft) => {
    service.mockImplementationOnce(async () => {
      store.dispatch(changeMessageModuleText(typed, 'a'));
      return createResponse(OK);
    });
    send('abc');
    await settle();
    expect(getDraft()).toBe(draft);
  });

  test('sends the last word as iOS corrects it right after the press', async () => {
    respond(OK);
    send('on teh');
    store.dispatch(changeMessageModuleText('on the', 'a'));
    await settle();
    expect(service.mock.calls[0]?.[1].body).toContain('"text":"on the"');
    expect(getDraft()).toBe('');
  });

  test('a lost response allows another attempt as soon as the list proves unchanged', async () => {
    service.mockRejectedValueOnce(new TypeError('Network request failed'));
    respond({ status: 304 });
    send('abc');
    await settle();
    expect([getDraft(), isSending()]).toEqual(['abc', false]);
  });

  test('a refusal keeps the draft and shows an error', async () => {
    respond({ status: 403 });
    send('abc');
    await settle();
    expect([getDraft(), isSending(), getToast()]).toEqual(['abc', false, 'cvl_an_error_occurred']);
  });

  const drop = () => Promise.reject(new TypeError('Network request failed'));
  const refuse = (status: number) => async () => createResponse({ status });
  test.each([
    ['a lost response', 'clears the draft if the message arrived', drop, ['old', 'new'], ''],
    ['a lost response', 'keeps it if only an older one has that text', drop, ['old'], 'abc'],
    ['status 408', 'clears the draft if the message arrived', refuse(408), ['old', 'new'], ''],
    ['status 429', 'keeps it if only an older one has that text', refuse(429), ['old'], 'abc'],
  ])('%s reloads the list and %s', async (_, __, respondToPost, ids, draft) => {
    const createSent = (textMessageId: string) => ({
      receiver: { objectId: 'a' },
      sender: { userId: 'me' },
      text: 'abc',
      textMessageId,
    });
    store.dispatch(textMessagesResource.receive([createSent('old')]));
    service.mockImplementationOnce(respondToPost);
    respond({ body: ids.map(createSent) });
    send('abc');
    await settle();
    expect(getRequests()).toEqual(['POST textMessages/send', 'GET textMessages']);
    expect([getDraft(), isSending(), getToast()]).toEqual([
      draft,
      false,
      'app_message_unconfirmed',
    ]);
  });
});

describe('marking as read', () => {
  const messages = ['TEXT', 'TEXT', 'ORDER_STATUS'].map((type, index) => ({
    sender: { objectId: 'a', type: 'UNIT' },
    status: 'RECEIVED',
    textMessageId: `m${index + 1}`,
    type,
  }));
  const getUnread = () => selectTextMessagesUnread(store.getState());
  const getUnreadIds = () => getUnread().map(({ textMessageId }) => textMessageId);
  const getMarkStates = () => selectTextMessagesMarkStates(store.getState());
  const post = (id: string) => `POST textMessages/${id}/markAsRead`;
  beforeEach(() => {
    store.dispatch(textMessagesResource.receive(messages));
  });

  test('goes on past an error response, and posts no message twice', async () => {
    respond({ status: 503 }, { status: 404 }, OK);
    store.dispatch(markTextMessagesAsRead(getUnread(), true));
    store.dispatch(markTextMessagesAsRead(getUnread(), true));
    await settle();
    expect(getRequests()).toEqual([post('m1'), post('m2'), post('m3'), 'GET textMessages']);
    expect([getUnreadIds(), getToast()]).toEqual([['m1', 'm2'], '']);
    store.dispatch(textMessagesResource.receive(messages));
    expect(getMarkStates()).toEqual({ m2: 'refused' });
  });

  test.each([
    ['the next list', textMessagesResource.receive(messages)],
    ['a poll without news', textMessagesResource.notModified()],
  ])('stops without a response, and allows another attempt after %s', async (_, response) => {
    service.mockRejectedValueOnce(new TypeError('Network request failed'));
    store.dispatch(markTextMessagesAsRead(getUnread()));
    await settle();
    expect([getRequests(), getToast()]).toEqual([[post('m1')], 'cvl_an_error_occurred']);
    expect(getMarkStates()).toEqual({ m1: 'failed', m2: 'failed', m3: 'failed' });
    store.dispatch(response);
    expect(getMarkStates()).toEqual({});
  });

  test('stops after three failures in a row', async () => {
    const copies = messages.map((message) => ({
      ...message,
      textMessageId: `${message.textMessageId}b`,
    }));
    store.dispatch(textMessagesResource.receive([...messages, ...copies]));
    respond({ status: 404 }, { status: 503 }, { status: 504 }, { status: 503 });
    store.dispatch(markTextMessagesAsRead(getUnread()));
    await settle();
    expect([getRequests().length, getToast()]).toEqual([4, 'cvl_an_error_occurred']);
  });

  test('"mark all" leaves reports unread and says so', async () => {
    respond(OK, OK);
    store.dispatch(markAllTextMessagesAsRead());
    await settle();
    expect([getUnreadIds(), getToast()]).toEqual([['m3'], 'app_messages_reports_left_unread']);
    expect(selectTextMessagesIsMarkingAllAsRead(store.getState())).toBe(false);
  });
});
