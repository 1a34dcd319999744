import type { Theme } from '@/theme/defaultTheme';
import {
  MARKER_SETTING_COLOR_OPTIONS,
  MARKER_SETTING_COLORS,
  type MarkerSettingColor,
  type MarkerSettingColorOption,
} from './markerSettings';

interface MarkerColorOptions {
  readonly isSelected?: boolean;
  readonly markerSettingColor: MarkerSettingColor;
  /** The option for labels or for clusters. Leave it out for the point itself. */
  readonly markerSettingColorOption?: MarkerSettingColorOption;
  readonly objectIsAsset?: boolean;
  readonly theme: Theme;
}

const THEME_KEYS = {
  blue: 'objectMarkerColorBlue',
  cyan: 'objectMarkerColorCyan',
  green: 'objectMarkerColorGreen',
  orange: 'objectMarkerColorOrange',
  purple: 'objectMarkerColorPurple',
  red: 'objectMarkerColorRed',
} as const;

const LIGHT_COLORS: readonly MarkerSettingColor[] = [
  MARKER_SETTING_COLORS.GREEN,
  MARKER_SETTING_COLORS.ORANGE,
];

export function getObjectMarkerColor({
  isSelected,
  markerSettingColor,
  markerSettingColorOption,
  objectIsAsset,
  theme,
}: MarkerColorOptions): string {
  if (isSelected) return theme.objectMarkerColorSelected;
  if (objectIsAsset) return theme.objectMarkerColorYellow;
  return markerSettingColorOption === MARKER_SETTING_COLOR_OPTIONS.WHITE
    ? theme.objectMarkerColorWhite
    : (theme[THEME_KEYS[markerSettingColor]] ?? theme.objectMarkerColorCyan);
}

/** The colour of text and icons on `getObjectMarkerColor`. */
export function getObjectMarkerContrastColor({
  isSelected,
  markerSettingColor,
  markerSettingColorOption,
  objectIsAsset,
  theme,
}: MarkerColorOptions): string {
  if (isSelected || objectIsAsset) return theme.objectMarkerContrastColorSelected;
  if (markerSettingColorOption !== MARKER_SETTING_COLOR_OPTIONS.SAME_AS_POINTS) {
    return theme.objectMarkerContrastColor;
  }
  return LIGHT_COLORS.includes(markerSettingColor)
    ? theme.objectMarkerContrastColorSelected
    : theme.objectMarkerContrastColorSameAsPoints;
}

/** `undefined` unless the colour is written with three or six hexadecimal digits. */
export function withAlpha(color: string, alpha: number): string | undefined {
  const digits = /^#?([\da-f]{3}|[\da-f]{6})$/i.exec(color)?.[1];
  if (!digits) return undefined;
  const value = Number.parseInt(digits.length === 3 ? digits.replace(/./g, '$&$&') : digits, 16);
  return `rgba(${value >> 16},${(value >> 8) & 255},${value & 255}, ${alpha})`;
}
