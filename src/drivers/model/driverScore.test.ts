import {
  getTrimoScore,
  getTrimoScoreStatusByThreshold,
  parseTrimoScoreThresholdSettings,
} from './driverScore';

test.each([
  ['66;33', 0.66, 0.33, 0],
  ['20;50;80', 0.8, 0.5, 0.2],
  ['0;50', 0.5, 0.333, 0],
  ['66;', 0.66, 0.333, 0],
  ['abc;66', 0.666, 0.66, 0],
  ['50', 0.666, 0.333, 0],
])('reads the thresholds %s', (setting, happy, neutral, sad) => {
  expect(parseTrimoScoreThresholdSettings(setting)).toEqual({ happy, neutral, sad });
});

test.each([
  [0.66, 'happy'],
  [0.6599, 'neutral'],
  ['0.33', 'neutral'],
  [null, 'sad'],
  ['high', undefined],
  [undefined, undefined],
])('the indicator %j is %s', (indicator, status) => {
  const score = getTrimoScore({ kpis: { trimoscore_indicator: indicator } });
  const thresholds = parseTrimoScoreThresholdSettings('33;66');
  expect(score === undefined ? score : getTrimoScoreStatusByThreshold(score, thresholds)).toBe(
    status,
  );
});
