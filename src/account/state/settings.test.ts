/*
 * Checks how the settings selectors turn stored records into booleans and strings, and what they
 * fall back to when a value is missing or unusable. Each state is built by running actions through
 * the resource's own reducer, so neither a store nor a service is involved.
 */
import type { AnyAction } from '@/core/types';
import {
  selectSettingsCoBrandingStyle,
  selectSettingsHideSpeed,
  selectTrackingDataHidden,
  settingsResource,
} from './settings';

const after = (...actions: AnyAction[]) => ({
  [settingsResource.name]: actions.reduce(
    settingsResource.reducer,
    settingsResource.reducer(undefined, { type: '' }),
  ),
});
const receive = (name: string, values: unknown) => settingsResource.receive([{ name, values }]);

// The two defaults differ: an unusable value such as 'yes' gives true for the speed but false for
// tracking. Just the first value counts, so ['2', '1'] is false for both.
it.each([
  [['1'], true, true],
  [[' 1.0 '], true, true],
  [['0'], false, false],
  [['2', '1'], false, false],
  [['yes'], true, false],
  [[1], true, true],
  [[''], true, false],
  [[], true, false],
  [null, true, false],
])('parses %j as a boolean or falls back to the default', (values, hideSpeed, isTrackingHidden) => {
  expect(selectSettingsHideSpeed(after(receive('Hide.Speed', values)))).toBe(hideSpeed);
  expect(selectTrackingDataHidden(after(receive('TrackingDataHidden', values)))).toBe(
    isTrackingHidden,
  );
});

it('reads the first value of a string setting', () => {
  const state = after(receive('CoBrandingStyle', ['a', 'b']));
  expect(selectSettingsCoBrandingStyle(state)).toBe('a');
  expect(selectSettingsCoBrandingStyle(after())).toBe('');
});

it('hides tracking data until the settings have loaded', () => {
  expect(selectTrackingDataHidden(after())).toBe(true);
  expect(selectTrackingDataHidden(after(settingsResource.error()))).toBe(true);
  expect(
    selectTrackingDataHidden(after(settingsResource.receive([]), settingsResource.error())),
  ).toBe(false);
});
