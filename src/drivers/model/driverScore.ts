import { isNumber, round } from '@/core/numbers';
import type { ValueOf } from '@/core/types';
import { formatNumber } from '@/intl/model/formatNumbers';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import type { DriverKpi } from '@/vocabulary/driverScore';
import { TRIMOSCORE_INDICATOR } from './driverKpis';

export const TRIMOSCORE_STATUS = { HAPPY: 'happy', NEUTRAL: 'neutral', SAD: 'sad' } as const;
export type TrimoScoreStatus = ValueOf<typeof TRIMOSCORE_STATUS>;

/** The lowest score of each bucket. */
export type DriverScoreThresholds = Readonly<Record<TrimoScoreStatus, number>>;

const TRIMOSCORE_DEFAULT_THRESHOLDS: DriverScoreThresholds = {
  happy: 0.666,
  neutral: 0.333,
  sad: 0,
};

/** Reads percentages such as "33;66", in any order. An unusable one falls back to its default. */
export function parseTrimoScoreThresholdSettings(setting: string): DriverScoreThresholds {
  if (!setting.includes(';')) return TRIMOSCORE_DEFAULT_THRESHOLDS;
  const percentages = setting.split(';').map(Number);
  const [happy, neutral, sad] = [
    ...percentages.filter((value) => !isNumber(value)).map(() => 0),
    ...percentages.filter(isNumber).sort((a, b) => b - a),
  ];
  return {
    happy: happy ? happy / 100 : TRIMOSCORE_DEFAULT_THRESHOLDS.happy,
    neutral: neutral ? neutral / 100 : TRIMOSCORE_DEFAULT_THRESHOLDS.neutral,
    sad: sad ? sad / 100 : TRIMOSCORE_DEFAULT_THRESHOLDS.sad,
  };
}

/** From 0 to 1. A score of 0 falls into the lowest bucket, but is neither shown nor sorted by. */
export function getTrimoScore(record: DriverKpi | undefined): number | undefined {
  const score = Number(record?.kpis?.[TRIMOSCORE_INDICATOR]);
  return isNumber(score) ? score : undefined;
}

export function getTrimoScoreStatusByThreshold(
  score: number,
  { happy, neutral }: DriverScoreThresholds,
): TrimoScoreStatus {
  if (score >= happy) return TRIMOSCORE_STATUS.HAPPY;
  return score >= neutral ? TRIMOSCORE_STATUS.NEUTRAL : TRIMOSCORE_STATUS.SAD;
}

/** On a scale from 0 to 10. */
export const formatDriverKpiTrimoscoreText = (score: number): string =>
  formatNumber(round(score * 10), { precision: 2 });

/** "3.3 – 6.59" */
export function formatTrimoScoreRange(
  status: TrimoScoreStatus,
  thresholds: DriverScoreThresholds,
): string {
  const max = { happy: 1, neutral: thresholds.happy - 0.001, sad: thresholds.neutral - 0.001 };
  return [thresholds[status], max[status]]
    .map(formatDriverKpiTrimoscoreText)
    .join(` ${HTML_ENTITIES.NDASH} `);
}
