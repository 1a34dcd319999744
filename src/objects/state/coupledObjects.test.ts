import { controlFlagsResource } from '@/account/state/controlFlags';
import { combineSlices } from '@/core/defineSlice';
import { createActions } from '@/core/resource/actions';
import type { State } from '@/core/types';
import { configureIntl } from '@/intl/model/configureIntl';
import { activeCouplingsResource } from './activeCouplings';
import {
  createSelectActiveCouplingsByObjectId,
  createSelectActiveCouplingsByObjectIdFormatted,
  createSelectObjectTireIssueCountByObjectId,
} from './coupledObjects';
import { objectsResource } from './objects';
import { objectTireIssuesResource } from './objectTireIssues';

const reduceSlices = combineSlices([
  activeCouplingsResource,
  controlFlagsResource,
  objectsResource,
  objectTireIssuesResource,
]);

const couple = (
  couplingId: string,
  assetObjectId: string,
  vehicleObjectId: string,
  time: string,
) => ({
  assetObjectId,
  couplingId,
  couplingTime: time,
  vehicleObjectId,
});

const createState = (activeCouplings: object[]): State =>
  Object.entries({
    activeCouplings,
    controlFlags: { controlFlags: ['assets'] },
    objects: [
      { objectId: 'a', name: 'Truck' },
      { objectId: 't1', name: 'Tipper', objectClass: 'TRAILER' },
      { objectId: 't2', name: 'tanker', objectClass: 'TRAILER' },
    ],
    objectTireIssues: [
      { objectId: 'a', issues: [{}, {}] },
      { objectId: 't1', issues: [{}, {}, {}] },
      { objectId: 'hidden', issues: [{}] },
    ],
  })
    .map(([resourceName, body]) => createActions({ resourceName }).receive(body))
    .reduce<State>(reduceSlices, {});

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-12-26T12:00:00Z') });
  const translations = { 'en-GB': { cvl_since: 'since' } };
  configureIntl({ locale: 'en-GB', translations, useMetricSystem: true });
});

test('lists each coupled object once, sorted by label, with hidden objects last', () => {
  const state = createState([
    couple('12', 't1', 'a', '2026-12-26T11:00:00Z'),
    couple('7', 't1', 'a', '2026-12-26T08:00:00Z'),
    couple('8', 'hidden', 'a', '2026-12-26T09:00:00Z'),
    couple('9', 't2', 'a', 'at some time'),
  ]);
  const partners = createSelectActiveCouplingsByObjectId('a')(state);
  expect(partners.map(({ objectId }) => objectId)).toEqual(['t2', 't1', 'hidden']);
  expect(createSelectActiveCouplingsByObjectIdFormatted('a')(state)).toEqual([
    '(since 10:00)',
    'tanker',
    'Tipper (since 09:00)',
  ]);
  expect(createSelectObjectTireIssueCountByObjectId('a')(state)).toBe(5);
});

test('counts each object once when couplings form a cycle', () => {
  const time = '2026-12-26T11:00:00Z';
  const state = createState([
    couple('1', 't1', 'a', time),
    couple('2', 'a', 't1', time),
    couple('3', 'a', 'a', time),
  ]);
  expect(createSelectActiveCouplingsByObjectIdFormatted('t1')(state)).toEqual([
    'Truck (since 12:00)',
  ]);
  expect(createSelectObjectTireIssueCountByObjectId('a')(state)).toBe(5);
});
