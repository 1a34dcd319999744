import { COLORS } from '@/theme/colors';
import { ADDRESS_COLORS, getCurrentAddressColor } from './addressColors';

/** Colours classify addresses, so they are the same in every theme. */
const AddressColorMap = new Map<string, string>([
  [ADDRESS_COLORS.BRIGHT_AZURE, COLORS.LIGHT_BLUE],
  [ADDRESS_COLORS.BRIGHT_BLUE, COLORS.DEEP_SKY_BLUE],
  [ADDRESS_COLORS.BRIGHT_GREEN, COLORS.SPRING_GREEN],
  [ADDRESS_COLORS.BRIGHT_ORANGE, COLORS.ORANGE],
  [ADDRESS_COLORS.BRIGHT_ORANGE_HIGHLIGHT, COLORS.ACROBAT_RED_200],
  [ADDRESS_COLORS.BRIGHT_PALE_GREEN, COLORS.LIME_GREEN_200],
  [ADDRESS_COLORS.BRIGHT_PURPLE, COLORS.MAGENTA],
  [ADDRESS_COLORS.DARKRED, COLORS.RASPBERRY_RED],
  [ADDRESS_COLORS.DEEP_PURPLE, COLORS.PURPLE],
  [ADDRESS_COLORS.DULL_AZURE, COLORS.FOREST_GREEN],
  [ADDRESS_COLORS.DULL_ORANGE, COLORS.SIERRA],
  [ADDRESS_COLORS.GRASS_GREEN, COLORS.LAWN_GREEN],
  [ADDRESS_COLORS.GREY, COLORS.GREY_125],
  [ADDRESS_COLORS.GREY_15, COLORS.GREY_15],
  [ADDRESS_COLORS.KHAKI, COLORS.YELLOW],
  [ADDRESS_COLORS.LIGHT_GREY, COLORS.GREY_75],
  [ADDRESS_COLORS.NULL, COLORS.WHITE],
  [ADDRESS_COLORS.ORANGE_HIGHLIGHT, COLORS.YELLOW_OLD_200],
  [ADDRESS_COLORS.PALE_BLUE, COLORS.STEEL_BLUE],
  [ADDRESS_COLORS.TURQUOISE, COLORS.DARK_CYAN],
  [ADDRESS_COLORS.WHITE, COLORS.WHITE],
]);

/** The current name of the colour that is displayed. A missing or unknown one is bright blue. */
export function getDisplayedAddressColor(color: string | null | undefined): string {
  const name = getCurrentAddressColor(color ?? '');
  return AddressColorMap.has(name) ? name : ADDRESS_COLORS.BRIGHT_BLUE;
}

/** The fill of an address's badge, marker and radius, and the colour of the icon on that fill. */
export function getAddressColorCss(color: string | null | undefined) {
  const backgroundColor =
    AddressColorMap.get(getCurrentAddressColor(color ?? '')) ?? COLORS.DEEP_SKY_BLUE;
  const isLight = backgroundColor === COLORS.WHITE || backgroundColor === COLORS.GREY_15;
  return { backgroundColor, iconForegroundColor: isLight ? COLORS.GREY_125 : COLORS.WHITE };
}
