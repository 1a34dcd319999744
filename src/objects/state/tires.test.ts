import { combineSlices } from '@/core/defineSlice';
import type { AnyAction, State } from '@/core/types';
import { getLatestStateTime, getPressureSeverity, getTopSeverity } from '../model/tires';
import { createSelectTiresByObjectId, tiresResource } from './tires';

const { error, receive } = tiresResource;

const tractor = [
  { tireId: 't1', objectId: 'tractor', location: { axle: 2, wheel: 'L1' as const } },
  { tireId: 't2', objectId: 'tractor' },
];
const trailer = [
  { tireId: 't3', objectId: 'trailer', location: { axle: 1, wheel: 'L1' as const } },
];

const reduceSlices = combineSlices([tiresResource]);
const reduce = (...actions: AnyAction[]) => actions.reduce<State>(reduceSlices, {});

test('stores tyres per object, so that a tractor and its trailer do not overwrite each other', () => {
  const state = reduce(
    receive('trailer', trailer),
    receive('tractor', tractor),
    error('tractor', 'temporary'),
  );
  expect(createSelectTiresByObjectId('trailer')(state)).toEqual(trailer);
  expect(createSelectTiresByObjectId('tractor')(state)).toEqual(tractor);

  const changed = reduce(
    receive('trailer', trailer),
    receive('tractor', tractor),
    receive('trailer', []),
  );
  expect(createSelectTiresByObjectId('trailer')(changed)).toEqual([]);
  expect(createSelectTiresByObjectId('tractor')(changed)).toEqual(tractor);
});

test('reports the worst severity overall, and separately for pressure issues', () => {
  const issues = [
    { severity: 'WARNING', type: 'AXLE_PRESSURE_DIFFERENCE' },
    { severity: 'CRITICAL', type: 'MISSING_SENSOR' },
    { severity: 'NORMAL', type: 'LOW_PRESSURE' },
  ] as const;
  const tire = { issues: [...issues] };
  expect([getTopSeverity(tire), getPressureSeverity(tire)]).toEqual(['CRITICAL', 'WARNING']);
  expect(getTopSeverity({})).toBe('NONE');
});

test('finds the latest reading, ignoring missing and invalid times', () => {
  const times = ['2026-12-17T10:00:00Z', '2026-12-17T10:05:00Z', 'soon', undefined];
  expect(getLatestStateTime(times.map((time) => ({ state: { time } })))).toBe(
    Date.UTC(2026, 11, 17, 10, 5),
  );
  expect(getLatestStateTime([])).toBe(0);
});
