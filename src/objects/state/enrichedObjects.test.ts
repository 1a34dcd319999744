import { controlFlagsResource } from '@/account/state/controlFlags';
import { settingsResource } from '@/account/state/settings';
import { combineSlices } from '@/core/defineSlice';
import { createActions, type RecordChanges } from '@/core/resource/actions';
import type { AnyAction, State } from '@/core/types';
import { driversResource } from '@/drivers/state/drivers';
import { activeCouplingsResource } from './activeCouplings';
import { selectObjectsData, selectObjectsDataValues } from './enrichedObjects';
import { objectAvailabilitiesResource } from './objectAvailabilities';
import { objectsResource } from './objects';
import { objectTireIssuesResource } from './objectTireIssues';

const reduceSlices = combineSlices([
  activeCouplingsResource,
  controlFlagsResource,
  driversResource,
  objectAvailabilitiesResource,
  objectsResource,
  objectTireIssuesResource,
  settingsResource,
]);

const receive = (resourceName: string, body: unknown) =>
  createActions({ resourceName }).receive(body);
const patch = (resourceName: string, changes: RecordChanges) =>
  createActions({ resourceName }).patch(changes);
const reduce = (state: State, ...actions: AnyAction[]) => actions.reduce(reduceSlices, state);

const HOUR = 3_600_000;
const NOW = Date.UTC(2026, 11, 26, 12, 0, 30);
const ago = (hours: number) => new Date(NOW - hours * HOUR).toISOString();

const createDrivers = (name = 'Anna') => [
  { active: true, driverId: 'd1', name, objectAssignment: { driverRole: 'DRIVER', objectId: 'a' } },
  {
    active: true,
    driverId: 'd2',
    name: 'Boris',
    objectAssignment: { driverRole: 'CO_DRIVER', objectId: 'b' },
  },
];
const createCouplings = () => [{ assetObjectId: 't', couplingId: '1', vehicleObjectId: 'b' }];

const createFleet = () =>
  reduce(
    {},
    receive('controlFlags', { controlFlags: ['assets'] }),
    receive('objects', [
      { objectId: 'a', name: 'Van', standstillMsgTime: ago(1) },
      { objectId: 'b', name: 'Truck', standstillMsgTime: ago(7 * 24 - 1) },
      { objectId: 't', name: 'Trailer', objectClass: 'TRAILER', standstillMsgTime: ago(1) },
    ]),
    receive('drivers', createDrivers()),
    receive('activeCouplings', createCouplings()),
  );

beforeEach(() => jest.useFakeTimers({ now: NOW }));

test('a record keeps its identity unless its visible data changes', () => {
  let state = createFleet();
  let objects = selectObjectsData(state);
  const getChanged = (...actions: AnyAction[]) => {
    const former = objects;
    state = reduce(state, ...actions);
    objects = selectObjectsData(state);
    return Object.keys(objects).filter((id) => objects[id] !== former[id]);
  };
  expect(getChanged(patch('objects', { a: { speed: 5 }, unknown: { speed: 5 } }))).toEqual(['a']);
  expect(getChanged(receive('drivers', createDrivers('Clara')))).toEqual(['a']);

  const former = objects;
  getChanged(
    receive('drivers', createDrivers('Clara')),
    receive('activeCouplings', createCouplings()),
  );
  expect(objects).toBe(former);
  expect(getChanged(patch('activeCouplings', { 1: null }))).toEqual(['b', 't']);

  jest.advanceTimersByTime(2 * HOUR);
  expect(getChanged({ type: 'objects/FETCH_REFRESH' })).toEqual(['b']);
  expect(objects.b?.isInactive).toBe(true);
});

test('deleted objects disappear and added ones appear in response order', () => {
  const fleet = createFleet();
  const getIds = (state: State) => {
    const ids = selectObjectsDataValues(state).map(({ objectId }) => objectId);
    expect(Object.keys(selectObjectsData(state))).toEqual(ids);
    return ids;
  };
  expect(getIds(fleet)).toEqual(['a', 'b', 't']);
  expect(getIds(reduce(fleet, patch('objects', { a: null })))).toEqual(['b', 't']);
  const others = ['x', 'b', 't'].map((objectId) => ({ objectId }));
  expect(getIds(reduce(fleet, receive('objects', others)))).toEqual(['x', 'b', 't']);
  expect(getIds(reduce(fleet, receive('objects', [])))).toEqual([]);
});

test('assets are listed only with the assets permission', () => {
  const fleet = createFleet();
  const restrict = receive('controlFlags', {
    controlFlags: ['assets'],
    uiFeatureLimits: { assets: { disabled: true } },
  });
  expect(Object.keys(selectObjectsData(reduce(fleet, restrict)))).toEqual(['a', 'b']);
  expect(Object.keys(selectObjectsData(fleet))).toEqual(['a', 'b', 't']);
});

test('shows the driver, but not a co-driver or a blank name', () => {
  const fleet = createFleet();
  const { a, b } = selectObjectsData(fleet);
  expect([a?.driverName, b?.driverName]).toEqual(['Anna', undefined]);
  const nameless = reduce(fleet, receive('drivers', createDrivers(' ')));
  expect(selectObjectsData(nameless).a?.driverName).toBeUndefined();
});

test('shows tyre issues only on objects with the tyre data permission', () => {
  const state = reduce(
    createFleet(),
    receive('objects', [{ objectId: 'a', controlFlags: ['viewTpmsData'] }, { objectId: 'b' }]),
    receive('objectTireIssues', [
      { objectId: 'a', topSeverity: 'CRITICAL' },
      { objectId: 'b', topSeverity: 'CRITICAL' },
    ]),
  );
  const severities = selectObjectsDataValues(state).map(({ topSeverity }) => topSeverity);
  expect(severities).toEqual(['CRITICAL', 'NONE']);
});

const tpmsAsset = { linkDeviceType: 'TPMSASSET', objectClass: 'TRAILER' } as const;

test.each([
  ['after seven days without a report', undefined, { standstillMsgTime: ago(7 * 24) }, true],
  ['not a moment sooner', undefined, { standstillMsgTime: ago(7 * 24 - 0.1) }, false],
  ['in another time zone too', '1', { standstillMsgTime: '2026-12-25T23:00:00+14:00' }, true],
  ['after the days that the account allows', '1', { standstillMsgTime: ago(25) }, true],
  ['always, if it allows none', '0', { standstillMsgTime: ago(0) }, true],
  ['though it moves', '1', { lastGpsTime: ago(0), standstillMsgTime: ago(25) }, true],
  ['if it never reported a standstill', undefined, { lastGpsTime: ago(0) }, true],
  ['but not when only its tyres report', undefined, { ...tpmsAsset, lastGpsTime: ago(1) }, false],
])('an object is inactive %s', (_, greyDays, fields, isInactive) => {
  const state = reduce(
    createFleet(),
    receive('settings', [{ name: 'ObjectGreyDays', values: [greyDays] }]),
    receive('objects', [{ objectId: 'a', ...fields }]),
  );
  expect(selectObjectsData(state).a?.isInactive).toBe(isInactive);
});
