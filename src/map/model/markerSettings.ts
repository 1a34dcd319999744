import type { ValueOf } from '@/core/types';

export const MARKER_SETTING_POINTS = {
  POINTS_AND_LABELS: 'pointsAndLabels',
  POINTS_ONLY: 'pointsOnly',
} as const;
export type MarkerSettingPoint = ValueOf<typeof MARKER_SETTING_POINTS>;

export const MARKER_SETTING_LABELS = {
  LABEL_NAME_ONLY: 'labelNameOnly',
  LABEL_NUMBER_AND_NAME: 'labelNumberAndName',
  LABEL_NUMBER_ONLY: 'labelNumberOnly',
} as const;
export type MarkerSettingLabel = ValueOf<typeof MARKER_SETTING_LABELS>;

/** In display order. */
export const MARKER_SETTING_COLORS = {
  GREEN: 'green',
  CYAN: 'cyan',
  BLUE: 'blue',
  PURPLE: 'purple',
  RED: 'red',
  ORANGE: 'orange',
} as const;
export type MarkerSettingColor = ValueOf<typeof MARKER_SETTING_COLORS>;

/** For labels and clusters. */
export const MARKER_SETTING_COLOR_OPTIONS = {
  WHITE: 'white',
  SAME_AS_POINTS: 'sameAsPoints',
} as const;
export type MarkerSettingColorOption = ValueOf<typeof MARKER_SETTING_COLOR_OPTIONS>;
