/*
 * Checks the formatted battery, range and charging values against a fixed clock and an English
 * metric setup. Each row names only the fields it is about, since toMatchObject ignores the
 * others.
 */
import { configureIntl } from '@/intl/model/configureIntl';
import { formatElectricVehicleState } from './electric';

beforeEach(() => {
  jest.useFakeTimers({ now: Date.UTC(2026, 11, 26, 12) });
  configureIntl({ locale: 'en-GB', translations: { 'en-GB': {} }, useMetricSystem: true });
});

// At 20.4 the text rounds to 20% but the bar is not in alert, because the bar compares the
// unrounded level. The charging end at 14:05 is 2 h 5 min after the faked noon, and the one at
// 11:00 has passed.
test.each([
  [{ batteryLevel: 20 }, { barState: 'alert', batteryLevel: '20%' }],
  [{ batteryLevel: 20.4 }, { barState: 'success', batteryLevel: '20%' }],
  [{ batteryLevel: 10, isCharging: true }, { barState: 'charging' }],
  [{ batteryLevel: 0 }, { batteryLevel: '0%', range: '' }],
  [{ batteryLevel: 150 }, { batteryLevel: '100%', batteryLevelPercent: 100 }],
  [{ batteryLevel: -5 }, { batteryLevel: '', batteryLevelPercent: 0 }],
  [{ range: 250_400 }, { range: expect.stringMatching(/^250 /) }],
  [{ estimatedTimeToCharge: '2026-12-26T14:05:00Z' }, { remainingChargingTime: '2 h 5 min' }],
  [{ estimatedTimeToCharge: '2026-12-26T11:00:00Z' }, { remainingChargingTime: '' }],
  [{ estimatedTimeToCharge: 'soon' }, { remainingChargingTime: '' }],
])('formats %j', (state, expected) => {
  expect(formatElectricVehicleState(state)).toMatchObject(expected);
});
