import type { AnyAction } from '@/core/types';
import { objectsResource } from '@/objects/state/objects';
import { createFeatureStore } from '@/testing/testFeature';
import { selectMessagesModuleDataList } from './chatList';
import {
  createSelectMessagesModuleDetailsList,
  selectConversationsLoadStatus,
  selectTextMessagesUnreadAmount,
} from './conversations';
import {
  changeMessageModuleIsSending,
  changeMessageModuleText,
  messagesModuleSlice,
} from './messagesModule';
import { changeMarkState, markAllTextMessagesAsRead, textMessagesResource } from './textMessages';
import * as filter from './textMessagesSmartFilter';

const fromVehicle = (objectId: string, minute: number, fields: object = {}) => ({
  creationTime: `2026-12-17T10:0${minute}:00Z`,
  sender: { objectId, type: 'UNIT' },
  status: 'READ',
  textMessageId: `${objectId}${minute}`,
  type: 'TEXT',
  ...fields,
});
const toVehicle = (objectId: string, minute: number, fields: object = {}) =>
  fromVehicle(objectId, minute, {
    receiver: { objectId, type: 'UNIT' },
    sender: { type: 'DISPATCHER', userId: 'u' },
    status: 'SENT',
    ...fields,
  });

const createMessages = () => [
  fromVehicle('a', 1, { text: 'older' }),
  toVehicle('a', 5, { text: 'Gate 4, no @{hex}' }),
  fromVehicle('b', 2, { status: undefined }),
  fromVehicle('b', 3, { status: 'RECEIVED', text: '@{hex}00', type: 'TEXT_STATUS' }),
  fromVehicle('c', 5),
  fromVehicle('c', 6, { status: 'RECEIVED', text: '@{hex}00' }),
  fromVehicle('hidden', 7, { status: 'RECEIVED' }),
];
const receive = (messages: object[]) => textMessagesResource.receive(messages, null, null, 'key');

function createStore(...actions: AnyAction[]) {
  const store = createFeatureStore([
    filter.textMessagesSmartFilterSlice,
    messagesModuleSlice,
    objectsResource,
    textMessagesResource,
  ]);
  const objects = [
    { name: 'Volvo', number: '12', objectId: 'a' },
    { name: 'Scania', number: '13', objectId: 'b' },
    { name: 'Iveco', number: '11', objectId: 'c' },
  ];
  for (const action of [objectsResource.receive(objects, null, null, 'all'), ...actions])
    store.dispatch(action);
  return store;
}

test.each([
  ['unread, then newest, then label', [], 'b3 c5 a5'],
  ['newest first', [filter.changeSelectedSorting('newestMessages', 0)], 'c5 a5 b3'],
  ['label first', [filter.changeSelectedSorting('objectLabel', 0)], 'c5 a5 b3'],
  ['the newest message of a chosen type', [filter.changeFilters('TEXT')], 'b2 c5 a5'],
  ['no row without a chosen type', [filter.changeFilters('TEXT_STATUS')], 'b3'],
  ['a type switched off again', [filter.changeFilters('TEXT', false)], 'b3 c5 a5'],
  ['chosen vehicles', [filter.changeSelectedObjectIds('a')], 'a5'],
  ['a search across text and vehicle', [filter.changeSearchTerm('GATE 12')], 'a5'],
  ['no search in older messages', [filter.changeSearchTerm('older')], ''],
])('conversation list: %s', (_, actions, expected) => {
  const rows = selectMessagesModuleDataList(
    createStore(receive(createMessages()), ...actions).getState(),
  );
  expect(rows.map(({ textMessage }) => textMessage.textMessageId).join(' ')).toBe(expected);
});

test('the badge counts only messages that a conversation can show', () => {
  expect(selectTextMessagesUnreadAmount(createStore(receive(createMessages())).getState())).toBe(2);
});

test('a conversation follows the type filter, but not the search or the vehicle selection', () => {
  const store = createStore(
    receive(createMessages()),
    filter.changeSearchTerm('Volvo'),
    filter.changeSelectedObjectIds('a'),
  );
  const getIds = () =>
    createSelectMessagesModuleDetailsList('b')(store.getState()).map((each) => each.textMessageId);
  expect(getIds()).toEqual(['b3', 'b2']);
  store.dispatch(filter.changeFilters('TEXT'));
  expect(getIds()).toEqual(['b2']);
});

test('a poll replaces only the rows that have news', () => {
  const store = createStore(receive(createMessages()));
  const poll = (messages: object[]) => {
    store.dispatch(receive(messages));
    return selectMessagesModuleDataList(store.getState());
  };
  const rows = selectMessagesModuleDataList(store.getState());
  expect(poll(createMessages())).toBe(rows);

  const read = createMessages().with(1, toVehicle('a', 5, { status: 'READ' }));
  expect(poll(read).map((row) => rows.includes(row))).toEqual([true, true, false]);
  expect(poll(read.slice(2)).map(({ objectId }) => objectId)).toEqual(['b', 'c']);
});

test('a failed request does not read as "no messages"', () => {
  const store = createStore(textMessagesResource.error('recent'));
  expect(selectConversationsLoadStatus(store.getState())).toBe('failed');
  store.dispatch(receive([]));
  expect(selectConversationsLoadStatus(store.getState())).toBe('loaded');
  store.dispatch(textMessagesResource.error('recent'));
  expect(selectConversationsLoadStatus(store.getState())).toBe('failed');
});

test('drafts are cached, requests in progress are not', () => {
  const state = createStore(
    changeMessageModuleText('Gate 4', 'a'),
    changeMessageModuleIsSending(true, 'a'),
    markAllTextMessagesAsRead(),
    changeMarkState(['b2'], 'pending'),
  ).getState();
  const stored = JSON.stringify([
    messagesModuleSlice.cache?.toStored?.(messagesModuleSlice.select(state)),
    textMessagesResource.cache?.toStored?.(textMessagesResource.select(state)),
  ]);
  expect(stored).toContain('Gate 4');
  expect(stored).not.toMatch(/sending|isMarking|pending/);
});
