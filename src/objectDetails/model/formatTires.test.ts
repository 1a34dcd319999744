/*
 * Checks the texts for tyre issues, temperatures and recommended pressures. The tables cover
 * mainly incomplete records, where a formatter has to choose between a fallback, a dash and
 * leaving a part out.
 */
import { configureIntl } from '@/intl/model/configureIntl';
import type { TpmsTire, TpmsTireIssue } from '@/vocabulary/tires';
import { formatIssue, formatRecommendedPressure, formatTireTemperature } from './formatTires';

// The expected strings are composed of these short texts, which shows the separators and the order
// of the parts.
beforeEach(() => {
  const texts = {
    cvl_tpms_axle: 'Axle',
    cvl_tpms_temperature_high: 'high',
    cvl_tpms_temperature_normal: 'normal',
    rv_tpms_issue_axle_pressure_difference: 'uneven',
    rv_tpms_issue_low_pressure: 'low',
    rv_tpms_issue_wheel_pressure_difference: 'twins differ',
    rv_tpms_wheel_position_l1: 'L1',
    rv_tpms_wheel_position_l2: 'L2',
    rv_tpms_wheel_position_missing: 'unknown',
    rv_unit_bar: 'bar',
  };
  configureIntl({ locale: 'en-GB', translations: { 'en-GB': texts }, useMetricSystem: true });
});

// A low pressure names only the first of its positions, a difference between twin wheels names
// both, and one across an axle names none. Without a position the wheel reads as unknown.
test.each<[TpmsTireIssue, string]>([
  [{ axle: 2, positions: ['L1', 'L2'], type: 'LOW_PRESSURE' }, 'Axle 2, L1: low'],
  [{ axle: 3, positions: ['L1'], type: 'AXLE_PRESSURE_DIFFERENCE' }, 'Axle 3, uneven'],
  [
    { axle: 1, positions: ['L1', 'L2'], type: 'DUAL_WHEEL_PRESSURE_DIFFERENCE' },
    'Axle 1, L1 L2: twins differ',
  ],
  [{ type: 'LOW_PRESSURE' }, 'Axle, unknown: low'],
])('the issue %j reads %p', (issue, text) => {
  expect(formatIssue(issue)).toBe(text);
});

// Zero degrees is a real reading. A high-temperature issue needs no reading at all, while a faulty
// signal overrides a reading of 30.
test.each<[TpmsTire, string]>([
  [{ state: { temperature: 0 } }, 'normal'],
  [{ issues: [{ type: 'HIGH_TEMPERATURE' }] }, 'high'],
  [{ state: { pressure: 8 } }, '—'],
  [{ issues: [{ type: 'FAULTY_SIGNAL_TEMPERATURE' }], state: { temperature: 30 } }, '—'],
])('the temperature of %j reads %p', (tire, text) => {
  expect(formatTireTemperature(tire)).toBe(text);
});

// The axles are out of order, so a lookup by array position would fail. A tyre without an axle
// gets the value of axle 1, where 8.46 rounds to 8.5.
test.each([
  [2, '9.0 bar'],
  [undefined, '8.5 bar'],
  [3, '—'],
])('the recommended pressure on axle %p is %p', (axle, text) => {
  const axles = [
    { axleNo: 2, recommendedPressure: 9 },
    { axleNo: 1, recommendedPressure: 8.46 },
  ];
  expect(formatRecommendedPressure({ location: { axle } }, { axles })).toBe(text);
});
