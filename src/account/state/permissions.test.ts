/*
 * Passes replies through the resource's real reducer and selector to check the vehicle permission,
 * then checks the flags on a single record.
 */
import type { AnyAction } from '@/core/types';
import { hasObjectViewTrackControlFlag } from '../model/recordPermissions';
import { controlFlagsResource } from './controlFlags';
import { selectHasViewObjectControlFlag } from './permissions';

const hasPermission = (body: unknown) => {
  const receive: AnyAction = { type: 'controlFlags/FETCH_RECEIVE', body };
  // The undefined state makes the reducer start from its initial state, so no case depends on an
  // earlier one.
  const slice = controlFlagsResource.reducer(undefined, receive);
  return selectHasViewObjectControlFlag({ [controlFlagsResource.name]: slice });
};
const both = ['viewObject', 'vehicles'];

// Flags are case-sensitive, and a truthy `disabled` such as 1 counts like true. Limits are looked
// up by the flag's value, so one under the key 'VIEW_OBJECT' does not affect 'viewObject'.
it.each([
  [true, { controlFlags: both }],
  [false, { controlFlags: ['viewObject'] }],
  [false, { controlFlags: ['ViewObject', 'vehicles'] }],
  [false, { controlFlags: both, uiFeatureLimits: { vehicles: { disabled: true } } }],
  [false, { controlFlags: both, uiFeatureLimits: { vehicles: { disabled: 1 } } }],
  [true, { controlFlags: both, uiFeatureLimits: { vehicles: { disabled: false }, map: null } }],
  [true, { controlFlags: both, uiFeatureLimits: { VIEW_OBJECT: { disabled: true } } }],
  [false, { uiFeatureLimits: { vehicles: {}, viewObject: {} } }],
  [false, { controlFlags: {} }],
  [false, null],
])('the permission to view vehicles is %s for %j', (expected, record) => {
  expect(hasPermission(record)).toBe(expected);
});

it('reads per-vehicle permissions from the vehicle record', () => {
  // The order of the granted flags does not matter, since each required flag is searched for in
  // the list.
  expect(hasObjectViewTrackControlFlag({ controlFlags: ['viewTrack', 'viewObject'] })).toBe(true);
  expect(hasObjectViewTrackControlFlag({ controlFlags: ['viewObject'] })).toBe(false);
  expect(hasObjectViewTrackControlFlag({})).toBe(false);
});
