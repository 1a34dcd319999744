import type { Benchmark } from '@/core/benchmark';
import type { State } from '@/core/types';
import { objectsResource } from '@/objects/state/objects';
import { createSearchBenchmarks } from '@/testing/searchBenchmarks';
import type { VehicleObject } from '@/vocabulary/vehicleObject';
import { prepareChatListSearch, selectMessagesModuleDataList } from './chatList';
import { selectTextMessagesUnreadAmount } from './conversations';
import { textMessagesResource } from './textMessages';
import { changeSearchTerm, textMessagesSmartFilterSlice } from './textMessagesSmartFilter';

const MESSAGES = 10_000;
const CONVERSATIONS = 2000;
const START = Date.parse('2026-12-10T00:00:00Z');

/** A parsed response, newest first. Each step of `first` adds a message and drops the oldest. */
function createBody(objects: readonly VehicleObject[], first: number): unknown {
  const messages = Array.from({ length: MESSAGES }, (_, index) => {
    const number = first + MESSAGES - index;
    const time = new Date(START + number * 60_000).toISOString();
    return {
      creationTime: time,
      lastModifiedTime: time,
      receiver: { type: 'DISPATCHER', userId: 'u1' },
      sender: { objectId: objects[(number * 7) % CONVERSATIONS]?.objectId, type: 'UNIT' },
      status: number % 13 === 0 ? 'RECEIVED' : 'READ',
      text: `Bin in ${number % 60} Minuten da.`,
      textMessageId: `m${number}`,
      type: 'TEXT',
    };
  });
  return JSON.parse(JSON.stringify(messages));
}

const receive = (state: State, body: unknown): State => ({
  ...state,
  textMessages: textMessagesResource.reducer(
    textMessagesResource.select(state),
    textMessagesResource.receive(body),
  ),
});

const render = (state: State) => [
  selectMessagesModuleDataList(state),
  selectTextMessagesUnreadAmount(state),
];

function openList(objects: readonly VehicleObject[]): State {
  const fleet = { objects: objectsResource.reducer(undefined, objectsResource.receive(objects)) };
  const state = receive(fleet, createBody(objects, 0));
  render(state);
  return state;
}

export default [
  {
    name: 'Messages: a poll of 10,000 with one new, to conversation list',
    goals: { warm: 0.3, jitless: 0.6 },
    prepare(response) {
      const objects = JSON.parse(response);
      const state = openList(objects);
      const body = createBody(objects, 1);
      return () => render(receive(state, body));
    },
  },
  ...createSearchBenchmarks({
    name: 'Messages',
    keystrokes: ['2'],
    openList: (response) => openList(JSON.parse(response)),
    prepareSearch: prepareChatListSearch,
    search(state, term) {
      const { name, reducer } = textMessagesSmartFilterSlice;
      return render({ ...state, [name]: reducer(undefined, changeSearchTerm(term)) });
    },
  }),
] satisfies Benchmark[];
