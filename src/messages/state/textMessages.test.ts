/*
 * Sets out what is expected of the message state: how messages are grouped by vehicle and counted
 * as unread, how the marking state comes and goes, and which of its times a message shows. The
 * first two tests play actions through `reduce` from an empty state and read the result with
 * selectors. The third needs no state and calls `getTextMessageTime` directly.
 */
import { combineReducers, type Reducer } from 'redux';
import { toReducers } from '@/core/defineSlice';
import { createActions } from '@/core/resource/actions';
import type { AnyAction, State } from '@/core/types';
import { objectsResource } from '@/objects/state/objects';
import { getTextMessageTime } from '../model/textMessages';
import {
  isMarkedTextMessageAsRead,
  isMarkingAllTextMessagesAsRead,
  isMarkingTextMessageAsRead,
  selectTextMessagesbyObjectId,
  selectTextMessagesIsMarkingAsRead,
  selectTextMessagesUnreadAmount,
  selectTextMessagesUnreadAmountsByObjectId,
  textMessagesResource,
} from './textMessages';

/**
 * Joins just the two slices that these tests need, hence the cast to the full state.
 */
const reduceSlices = combineReducers(
  toReducers([objectsResource, textMessagesResource]),
) as unknown as Reducer<State, AnyAction>;
/**
 * Plays the actions in order, each on the state that the one before it left.
 */
const reduce = (state: State, ...actions: AnyAction[]) => actions.reduce(reduceSlices, state);
const receive = (resourceName: string, body: unknown) =>
  createActions({ resourceName }).receiveAction(body);

const fromVehicle = (objectId: string) => ({ sender: { objectId, type: 'UNIT' } });
const toVehicle = (objectId: string) => ({
  receiver: { objectId, type: 'UNIT' },
  sender: { type: 'DISPATCHER', userId: 'u' },
});

test('lists conversations with visible vehicles only, but counts all unread messages', () => {
  // The fleet holds a and b, so message 6 belongs to a vehicle that is not in it. Messages 4 and 5
  // share a text but differ in direction and type, and the expected lists contain only 5.
  const state = reduce(
    {},
    receive('objects', [{ objectId: 'a' }, { objectId: 'b' }]),
    receive('textMessages', [
      { textMessageId: '1', ...fromVehicle('a'), status: 'RECEIVED', type: 'TEXT' },
      { textMessageId: '2', ...toVehicle('a'), status: 'SENT', type: 'TEXT' },
      { textMessageId: '3', ...fromVehicle('a'), status: 'READ', type: 'TEXT', text: 'no @{hex}' },
      { textMessageId: '4', ...toVehicle('b'), status: 'READ', type: 'TEXT', text: '@{hex}00' },
      { textMessageId: '5', ...fromVehicle('b'), type: 'TEXT_STATUS', text: '@{hex}00' },
      { textMessageId: '6', ...fromVehicle('hidden'), status: 'SENT', type: 'TEXT' },
    ]),
  );
  const conversations = Object.entries(selectTextMessagesbyObjectId(state));
  expect(
    conversations.map(([id, messages]) => [id, ...messages.map((each) => each.textMessageId)]),
  ).toEqual([
    ['a', '1', '2', '3'],
    ['b', '5'],
  ]);
  // The three are 1, 5 and 6, all sent by a vehicle and not `READ`. Message 5 has no status at all
  // and still counts.
  expect(selectTextMessagesUnreadAmount(state)).toBe(3);
  expect(selectTextMessagesUnreadAmountsByObjectId(state)).toEqual({ a: 1, b: 1, hidden: 1 });
});

test('the marking-as-read state clears on completion and is not cached', () => {
  const state = reduce(
    {},
    isMarkingAllTextMessagesAsRead(),
    ...['1', '2', '1'].map(isMarkingTextMessageAsRead),
  );
  // Message 1 was started twice but is expected once.
  expect(selectTextMessagesIsMarkingAsRead(state)).toEqual(['1', '2']);
  const marked = reduce(state, isMarkedTextMessageAsRead('1'));
  expect(selectTextMessagesIsMarkingAsRead(marked)).toEqual(['2']);
  const stored = textMessagesResource.cache?.toStored?.(textMessagesResource.select(marked));
  expect(JSON.stringify(stored)).not.toContain('isMarking');
});

/**
 * Each time has its own value, so a result shows which field it came from.
 */
const times = {
  acknowledgeTime: 'acknowledged',
  creationTime: 'created',
  lastModifiedTime: 'modified',
  readTime: 'read',
};

// The columns are the expected time, then sender, status and type. An `ORDER_STATUS` message shows
// its creation even when read, and a missing status or sender leads to the last modification.
test.each([
  ['created', 'DISPATCHER', 'SENT', 'TEXT'],
  ['acknowledged', 'DISPATCHER', 'RECEIVED', 'TEXT'],
  ['read', 'DISPATCHER', 'READ', 'TEXT'],
  ['created', 'UNIT', 'RECEIVED', 'TEXT'],
  ['read', 'UNIT', 'READ', 'TEXT'],
  ['created', 'UNIT', 'READ', 'ORDER_STATUS'],
  ['modified', 'UNIT', undefined, 'TEXT'],
  ['modified', undefined, 'READ', 'TEXT'],
] as const)('shows when it was %s: %s %s %s', (expected, sender, status, type) => {
  const message = { ...times, ...(sender && { sender: { type: sender } }), status, type };
  expect(getTextMessageTime(message)).toBe(expected);
});
