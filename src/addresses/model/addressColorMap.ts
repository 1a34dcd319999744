import { COLORS } from '@/theme/colors';
import { AddressColors } from '@/vocabulary/addresses';
import { getCurrentAddressColor } from './addressColors';

const DISPLAY_COLORS = new Map<string, string>([
  [AddressColors.AQUAMARINE, COLORS.SPRING_GREEN],
  [AddressColors.DARK_CYAN, COLORS.DARK_CYAN],
  [AddressColors.DARK_GREEN, COLORS.FOREST_GREEN],
  [AddressColors.DEEP_SKY_BLUE, COLORS.LIGHT_BLUE],
  [AddressColors.FIREBRICK, COLORS.RASPBERRY_RED],
  [AddressColors.LIME_GREEN, COLORS.LAWN_GREEN],
  [AddressColors.LIME_GREEN_200, COLORS.LIME_GREEN_200],
  [AddressColors.MAGENTA, COLORS.MAGENTA],
  [AddressColors.NAVY, COLORS.STEEL_BLUE],
  [AddressColors.ORANGE, COLORS.ORANGE],
  [AddressColors.ORANGE_200, COLORS.YELLOW_OLD_200],
  [AddressColors.PURPLE, COLORS.PURPLE],
  [AddressColors.SIERRA, COLORS.SIERRA],
  [AddressColors.STEEL_BLUE, COLORS.DEEP_SKY_BLUE],
  [AddressColors.TOMATO, COLORS.ACROBAT_RED_200],
  [AddressColors.YELLOW_OLD, COLORS.YELLOW],
  ['grey', COLORS.GREY_125],
  ['grey15', COLORS.GREY_15],
  ['lightgrey', COLORS.GREY_75],
  ['null', COLORS.WHITE],
  ['white', COLORS.WHITE],
]);

/** The colours of an address's badge and marker. Unknown colour names show as bright blue. */
export function getAddressColorCss(color = '') {
  const backgroundColor = DISPLAY_COLORS.get(getCurrentAddressColor(color)) ?? COLORS.DEEP_SKY_BLUE;
  const isLight = backgroundColor === COLORS.WHITE || backgroundColor === COLORS.GREY_15;
  return { backgroundColor, iconForegroundColor: isLight ? COLORS.GREY_125 : COLORS.WHITE };
}
