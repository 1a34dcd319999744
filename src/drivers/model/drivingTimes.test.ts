import { configureI18n } from '@/intl/model/dictionary';
import type { CurrentWorkState } from '@/vocabulary/workStates';
import { getRdtViolation, getRemainingTime, getUsedAllowances } from './drivingTimes';
import {
  formatDailyDrivingTime,
  formatDueTime,
  formatRdtCompensations,
  formatRemainingDrivingTime,
  formatTimeToNextStop,
} from './formatDrivingTimes';
import {
  formatRdtInfringement,
  getInfringementLevelType,
  getRdtInfringements,
} from './infringements';
import { formatActivityStatus, formatWorkState } from './workState';

const at = (hours: number, minutes = 0) => new Date(2026, 5, 10, hours, minutes).toISOString();
const PAUSE: CurrentWorkState = { workState: 'PAUSE' };

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(at(9, 20)) });
  configureI18n({
    locale: 'en-GB',
    translations: {
      'en-GB': {
        cvl_activity: 'Activity',
        cvl_driver_rdt_on_break: 'On a break',
        cvl_driver_work_state_driving: 'Driving',
        cvl_driver_working_time_status_from_device: 'From {$device}',
        cvl_general_tachograph: 'tachograph',
        cvl_since: 'since',
        cvl_until_time: 'until',
        exceeded: '{$level,stringcode}: {$duration} s',
        serious: 'Serious',
      },
    },
  });
});
afterEach(() => jest.useRealTimers());

test.each([
  ['PT31M', 'NO_WARNING', '31 min', '31 min'],
  ['PT30M59.9S', 'SOON_OVERDUE', '30 min', '30 min'],
  ['PT0S', 'SOON_OVERDUE', '0 min', '0 min'],
  ['-PT1S', 'OVERDUE', '-1 min', '-1 min'],
  ['PT-1H-5M', 'OVERDUE', '-1 h 5 min', '-1 h 5 min'],
  ['-PT23H59M', 'OVERDUE', '-23 h 59 min', '-23 h 59 min'],
  ['-P1DT16H', 'OVERDUE', '-40 h', '-2 d'],
  ['-P1M2DT3H', 'OVERDUE', '-771 h', '-32 d'],
  ['P2D', 'NO_WARNING', '48 h', '48 h'],
  ['PT', 'NO_WARNING', '—', '—'],
  ['soon', 'NO_WARNING', '—', '—'],
  [null, 'NO_WARNING', '—', '—'],
])('a remaining time of %s is %s and rounds down to %s', (duration, level, text, tag) => {
  const time = getRemainingTime({ duration });
  expect(time?.warningLevel).toBe(level);
  expect(formatRemainingDrivingTime(time)).toBe(text);
  expect(time && formatTimeToNextStop(time)).toBe(tag);
});

test.each([
  ['PT4H0M1S', true, '4 h 1 min'],
  ['PT2H30M', true, '2 h 30 min'],
  ['PT2H30M', false, '—'],
  ['long', true, '—'],
])(
  'a driven time of %s (valid: %s) rounds up to %s',
  (dailyDrivingTime, isDailyDrivingTimeValid, text) => {
    expect(formatDailyDrivingTime({ ...PAUSE, dailyDrivingTime, isDailyDrivingTimeValid })).toBe(
      text,
    );
  },
);

test('a break falls due after the exact duration from its reference time', () => {
  const referenceTime = new Date(2026, 5, 10, 10, 0, 40).toISOString();
  const time = getRemainingTime({ duration: 'PT59M30.0001S', referenceTime });
  expect(formatDueTime(time, false)).toBe('11:00');
  expect(formatDueTime(time, true)).toBe('On a break');
  expect(formatDueTime(getRemainingTime({ duration: 'PT1H' }), false)).toBe('—');
  expect(formatDueTime(undefined, true)).toBe('—');
});

test.each([
  ['PT10M', 'PT20M', '-PT5M', undefined, -300],
  ['PT20M', 'PT10M', 'PT2H', undefined, 600],
  ['PT10M', 'PT20M', 'PT2H', PAUSE, undefined],
  ['PT10M', 'PT20M', 'PT25M', PAUSE, 1500],
  ['-PT5M', 'PT20M', 'PT25M', PAUSE, -300],
])(
  'the violation for break %s, rest %s, day %s and state %j',
  (toBreak, toRest, today, workState, seconds) => {
    const rdt = {
      remainingDailyDrivingTime: { duration: today },
      timeToNextBreakPeriod: { duration: toBreak },
      timeToNextRestPeriod: { duration: toRest },
    };
    expect(getRdtViolation(rdt, workState)?.seconds).toBe(seconds);
  },
);

test.each([
  [1, 2, [true, false]],
  [3, 2, [true, true]],
  [null, 1, [false]],
  [1, -1, []],
  [1, 1.5, []],
  [1, 1e12, []],
])('%s of %s allowances used', (used, maximum, flags) => {
  expect(getUsedAllowances(used, maximum)).toEqual(flags);
});

test('lists the most serious infringement first and tolerates incomplete entries', () => {
  const rdt = JSON.parse(`{"currentInfringements": [
    {"level": {"level": "new"}}, null,
    {"level": {"level": "minor"}, "type": {"stringCode": "exceeded"}, "deviation": "PT45S"},
    {"level": {"level": "serious", "stringCode": "serious"}, "type": {"stringCode": "exceeded"},
     "deviation": {"duration": "-PT1H30M"}}
  ], "remainingReducedWeeklyRestPeriodCompensations": [
    {"duration": "PT2H15M", "dueDate": "${at(18)}"}, null, {}
  ]}`);
  const infringements = getRdtInfringements(rdt);
  expect(infringements.map(getInfringementLevelType)).toEqual(['serious', 'minor', undefined]);
  expect(infringements.map((entry) => formatRdtInfringement(entry).levelDescription)).toEqual([
    'Serious: 5400 s',
    ': 45 s',
    '',
  ]);
  expect(formatRdtCompensations(rdt)).toEqual(['2 h 15 min until 18:00', '— until —']);
});

test.each<[CurrentWorkState, string, string]>([
  [
    { workState: 'DRIVING', workStateEventTime: at(8, 15), isWorkStateValid: true },
    'From tachograph',
    'Driving since 08:15 (1 h 5 min)',
  ],
  [
    { workState: 'DRIVING', workStateEventTime: at(9, 23) },
    'Activity',
    'Driving since 09:23 (3 min)',
  ],
  [{ workState: 'PAUSE', isWorkStateValid: true }, 'Activity', ''],
])('the work state %j', (workState, label, text) => {
  expect([formatActivityStatus(workState), formatWorkState(workState)]).toEqual([label, text]);
});
