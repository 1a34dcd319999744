/*
 * Plays a vehicle with two outputs, whose commands stay open until the test ends them. `fetchMock`
 * parks a command in `commands` and answers a read from `states`; `end` sets the real state and
 * the response of a command independently of each other. So the tests can tell apart what the
 * service said, what the vehicle did and what the store shows.
 */
import { networkIsConnectedChanged } from '@/core/state/app';
import { selectToast } from '@/core/state/toast';
import { createFeatureStore } from '@/testing/testFeature';
import { createResponse } from '@/testing/testService';
import {
  createSelectObjectOutputsByObjectId,
  createSelectPendingObjectOutput,
  objectOutputsResource,
  switchOffObjectOutput,
  switchOnObjectOutput,
} from '../state/objectOutputs';
import { objectOutputsSaga } from './objectOutputs';

type Respond = (response: Response | Error) => void;

/** The outputs of one vehicle. The test decides when each command gets its response. */
const states = ['OFF', 'OFF'];
let commands: { name: string; respond: Respond }[];
let readStatus: number;
let readDuration: number;
let store: ReturnType<typeof createFeatureStore>;

const fetchMock = async (url: string, { method }: RequestInit): Promise<Response> => {
  // A URL that ends in outputs/0/switchOn gives '0' and 'switchOn'. The URL of a read does not
  // match, which leaves both undefined.
  const [, index, verb] = /outputs\/(\d)\/(\w+)$/.exec(url) ?? [];
  if (method === 'GET') {
    // The states and the status are taken after the delay, so a change during a slow read still
    // shows in its response.
    await new Promise((resolve) => setTimeout(resolve, readDuration));
    const body = states.map((state, output) => ({ index: output, objectId: 'a', state }));
    return createResponse({ body, status: readStatus });
  }
  return new Promise((resolve, reject) => {
    const respond: Respond = (response) =>
      response instanceof Error ? reject(response) : resolve(response);
    commands.push({ respond, name: `${index} ${verb}` });
  });
};

const settle = () => jest.advanceTimersByTimeAsync(1000);

/** Ends a command, with or without effect and with or without a response. */
async function end(name: string, isDone: boolean, response: Response | Error = createResponse()) {
  const command = commands.find((entry) => entry.name === name);
  // The name begins with the index: '0 switchOn' sets `states[0]` to 'ON'. This comes before the
  // response, because the saga may read the state as soon as it has one.
  if (isDone) states[Number(name[0])] = name.endsWith('On') ? 'ON' : 'OFF';
  command?.respond(response);
  await settle();
}

const connect = (networkIsConnected: boolean) =>
  store.dispatch(networkIsConnectedChanged(networkIsConnected));

const getNames = () => commands.map(({ name }) => name);
const getPending = (index: number) => createSelectPendingObjectOutput('a', index)(store.getState());
const getStates = () =>
  createSelectObjectOutputsByObjectId('a')(store.getState())?.map(({ state }) => state);
const getMessage = () => selectToast(store.getState()).textKey;

beforeEach(() => {
  jest.useFakeTimers();
  global.fetch = fetchMock as typeof fetch;
  commands = [];
  readStatus = 200;
  readDuration = 0;
  // The array is shared by the tests, so the states of the last one must go.
  states.fill('OFF');
  store = createFeatureStore([objectOutputsResource], objectOutputsSaga);
});

test('the latest command for an output waits for the running one; other outputs are independent', async () => {
  store.dispatch(switchOnObjectOutput('a', 0));
  store.dispatch(switchOnObjectOutput('a', 1));
  store.dispatch(switchOffObjectOutput('a', 0));
  store.dispatch(switchOnObjectOutput('a', 0));
  store.dispatch(switchOffObjectOutput('a', 0));
  await settle();
  // Output 0 got four choices, but its first command is still open. The later ones replace one
  // another as the pending value, and the final OFF is sent once that command has ended.
  expect(getNames()).toEqual(['0 switchOn', '1 switchOn']);
  expect([getPending(0), getPending(1)]).toEqual(['OFF', 'ON']);

  await end('1 switchOn', true);
  expect([getPending(0), getPending(1)]).toEqual(['OFF', undefined]);
  await end('0 switchOn', true);
  await end('0 switchOff', true);
  expect(getNames()).toEqual(['0 switchOn', '1 switchOn', '0 switchOff']);
  expect(getPending(0)).toBeUndefined();
  expect(getStates()).toEqual(['OFF', 'ON']);
  expect(getMessage()).toBe('');
});

// The columns are the name, whether the vehicle obeys, the response, the state shown and the
// message. The state that is read back decides: the third row has a good response and yet a
// message, the fourth a lost response and none.
test.each([
  ['was refused', false, createResponse({ status: 403 }), 'OFF', 'cvl_an_error_occurred'],
  ['was lost on its way', false, new TypeError('lost'), 'OFF', 'cvl_an_error_occurred'],
  ['was accepted and never carried out', false, createResponse(), 'OFF', 'app_change_unconfirmed'],
  ['was carried out, though its response was lost', true, new TypeError('lost'), 'ON', ''],
])('a command that %s is sent once, and the real state is shown', async (...given) => {
  const [, isDone, response, state, message] = given;
  store.dispatch(switchOnObjectOutput('a', 0));
  await settle();
  await end('0 switchOn', isDone, response);
  // A minute is left for a second attempt, which must not come.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(getNames()).toEqual(['0 switchOn']);
  expect(getPending(0)).toBeUndefined();
  expect(getStates()?.[0]).toBe(state);
  expect(getMessage()).toBe(message);
});

test('waits for a slow vehicle, unless the user picks another value', async () => {
  // A refused read neither confirms nor denies the command, so the choice for output 0 stays
  // pending.
  readStatus = 403;
  readDuration = 1500;
  store.dispatch(switchOnObjectOutput('a', 0));
  store.dispatch(switchOnObjectOutput('a', 1));
  await settle();
  await end('0 switchOn', false);
  await end('1 switchOn', false);
  // The new choice for output 1 is sent while output 0 goes on waiting.
  store.dispatch(switchOffObjectOutput('a', 1));
  await settle();
  expect(getNames()).toEqual(['0 switchOn', '1 switchOn', '1 switchOff']);
  readStatus = 200;
  await end('1 switchOff', true);
  expect(getPending(0)).toBe('ON');

  // Now the slow vehicle obeys, and a later read finds the value that was chosen.
  states[0] = 'ON';
  await jest.advanceTimersByTimeAsync(5000);
  expect([getPending(0), getPending(1)]).toEqual([undefined, undefined]);
  expect(getStates()).toEqual(['ON', 'OFF']);
  expect(getMessage()).toBe('');
});

test('without a network nothing is sent, now or later', async () => {
  connect(false);
  store.dispatch(switchOnObjectOutput('a', 0));
  await settle();
  expect(getMessage()).toBe('cvl_no-internet-connection');
  expect(getPending(0)).toBeUndefined();
  // The command must have been dropped and not kept for later: a minute with a network sends
  // nothing.
  connect(true);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(getNames()).toEqual([]);
});
