/*
 * Brings the colour names and numbers found in address records to the names in current use, and
 * finds the text to show for them. A former name or a legacy number is first converted to a
 * current name; other values pass through unchanged. Custom labels are keyed by legacy number, so
 * naming a colour goes back from the current name to its position in the numbered list. The order
 * of that list therefore matters in both directions.
 */
import { isString } from '@/core/strings';
import { translate } from '@/intl/model/translate';
import { AddressColors } from '@/vocabulary/addresses';

/** Every colour name that a record may carry: the current ones and those of older records. */
export const ADDRESS_COLORS = {
  BLUE: 'blue',
  BRIGHT_AZURE: 'brightazure',
  BRIGHT_BLUE: 'brightblue',
  BRIGHT_GREEN: 'brightgreen',
  BRIGHT_ORANGE: 'brightorange',
  BRIGHT_ORANGE_HIGHLIGHT: 'brightorangehighlight',
  BRIGHT_PALE_GREEN: 'brightpalegreen',
  BRIGHT_PURPLE: 'brightpurple',
  BROWN: 'brown',
  CYAN: 'cyan',
  DARK_BLUE: 'dark-blue',
  DARK_RED: 'dark-red',
  DARKRED: 'darkred',
  DEEP_PURPLE: 'deeppurple',
  DULL_AZURE: 'dullazure',
  DULL_ORANGE: 'dullorange',
  GRASS_GREEN: 'grassgreen',
  GREEN: 'green',
  GREY: 'grey',
  GREY_15: 'grey15',
  KHAKI: 'khaki',
  LIGHT_BLUE: 'light-blue',
  MINT_GREEN: 'mint-green',
  LIGHT_GREEN: 'light-green',
  LIGHT_ORANGE: 'light-orange',
  LIGHT_GREY: 'lightgrey',
  NULL: 'null',
  ORANGE_HIGHLIGHT: 'orangehighlight',
  PALE_BLUE: 'paleblue',
  RED: 'red',
  TURQUOISE: 'turquoise',
  WHITE: 'white',
  YELLOW: 'yellow',
} as const;

/** The selectable colours, in display order. */
export const AVAILABLE_COLORS: readonly AddressColors[] = [
  AddressColors.NAVY,
  AddressColors.STEEL_BLUE,
  AddressColors.DEEP_SKY_BLUE,
  AddressColors.DARK_CYAN,
  AddressColors.AQUAMARINE,
  AddressColors.DARK_GREEN,
  AddressColors.LIME_GREEN,
  AddressColors.LIME_GREEN_200,
  AddressColors.PURPLE,
  AddressColors.MAGENTA,
  AddressColors.TOMATO,
  AddressColors.FIREBRICK,
  AddressColors.SIERRA,
  AddressColors.ORANGE,
  AddressColors.ORANGE_200,
  AddressColors.YELLOW_OLD,
];

/** Indexed by legacy colour number divided by 10. */
const NUMBERED_COLORS: readonly string[] = [
  AddressColors.STEEL_BLUE,
  AddressColors.SIERRA,
  AddressColors.ORANGE,
  AddressColors.LIME_GREEN_200,
  AddressColors.LIME_GREEN,
  AddressColors.MAGENTA,
  AddressColors.FIREBRICK,
  AddressColors.DARK_GREEN,
  AddressColors.PURPLE,
  AddressColors.DEEP_SKY_BLUE,
  AddressColors.ORANGE_200,
  AddressColors.AQUAMARINE,
  AddressColors.TOMATO,
  AddressColors.YELLOW_OLD,
  AddressColors.NAVY,
  AddressColors.DARK_CYAN,
];

/**
 * A result from this table is not looked up again, so each entry has to point straight to a
 * current name.
 */
const FORMER_NAMES: Readonly<Record<string, AddressColors>> = {
  [ADDRESS_COLORS.BLUE]: AddressColors.STEEL_BLUE,
  [ADDRESS_COLORS.BROWN]: AddressColors.SIERRA,
  [ADDRESS_COLORS.CYAN]: AddressColors.DARK_CYAN,
  [ADDRESS_COLORS.DARK_BLUE]: AddressColors.NAVY,
  [ADDRESS_COLORS.DARK_RED]: AddressColors.FIREBRICK,
  [ADDRESS_COLORS.GREEN]: AddressColors.LIME_GREEN,
  [ADDRESS_COLORS.LIGHT_BLUE]: AddressColors.DEEP_SKY_BLUE,
  [ADDRESS_COLORS.LIGHT_GREEN]: AddressColors.LIME_GREEN_200,
  [ADDRESS_COLORS.LIGHT_ORANGE]: AddressColors.ORANGE_200,
  [ADDRESS_COLORS.MINT_GREEN]: AddressColors.AQUAMARINE,
  [ADDRESS_COLORS.RED]: AddressColors.TOMATO,
  [ADDRESS_COLORS.YELLOW]: AddressColors.YELLOW_OLD,
};

/**
 * Keyed by current name, so former names need no entry. The three greys share one text. White has
 * no entry because it is the fallback.
 */
const STRING_CODES: Readonly<Record<string, string>> = {
  [AddressColors.AQUAMARINE]: 'cvl_address_color_aquamarine',
  [AddressColors.DARK_CYAN]: 'cvl_address_color_dark_cyan',
  [AddressColors.DARK_GREEN]: 'cvl_address_color_dark_green',
  [AddressColors.DEEP_SKY_BLUE]: 'cvl_address_color_deep_sky_blue',
  [AddressColors.FIREBRICK]: 'cvl_address_color_firebrick',
  [AddressColors.LIME_GREEN]: 'cvl_address_color_lime_green',
  [AddressColors.LIME_GREEN_200]: 'cvl_address_color_lime_green_200',
  [AddressColors.MAGENTA]: 'cvl_address_color_magenta',
  [AddressColors.NAVY]: 'cvl_address_color_navy',
  [AddressColors.ORANGE]: 'cvl_address_color_orange',
  [AddressColors.ORANGE_200]: 'cvl_address_color_orange_200',
  [AddressColors.PURPLE]: 'cvl_address_color_purple',
  [AddressColors.SIERRA]: 'cvl_address_color_sierra',
  [AddressColors.STEEL_BLUE]: 'cvl_address_color_steel_blue',
  [AddressColors.TOMATO]: 'cvl_address_color_tomato',
  [AddressColors.YELLOW_OLD]: 'cvl_address_color_yellow_old',
  [ADDRESS_COLORS.GREY]: 'cvl_address_color_grey',
  [ADDRESS_COLORS.GREY_15]: 'cvl_address_color_grey',
  [ADDRESS_COLORS.LIGHT_GREY]: 'cvl_address_color_grey',
};

/** The account's custom colour labels, by legacy colour number. */
export type AddressCustomColors = ReadonlyMap<number, string>;

/** Maps a legacy colour name or number to the current name. */
export function getCurrentAddressColor(color: string): string {
  // `Object.hasOwn` keeps inherited property names such as 'constructor' from being taken for
  // colours.
  if (Object.hasOwn(FORMER_NAMES, color)) return FORMER_NAMES[color] ?? color;
  // '20' gives index 2, which is orange. '25' gives 2.5 and '160' gives 16, neither of which is an
  // index of the list, so both are returned unchanged.
  return (/^\d+$/.test(color) && NUMBERED_COLORS[Number(color) / 10]) || color;
}

/** Parses the account setting: `10|Depot\20|Customers`, or "0" for no labels. */
export function getAddressCustomColors(labels: unknown): AddressCustomColors {
  // A setting that is not a string gives an empty map, and thus no custom labels.
  const entries = isString(labels) ? labels.split('\\') : [];
  return new Map(
    entries.flatMap((entry) => {
      // '10|Depot' gives the number 10 and the label 'Depot'. Text after a second '|' is dropped,
      // so a label cannot contain that character.
      const [index = '', label] = entry.split('|');
      const number = Number.parseInt(index, 10);
      // "0" has no '|' and therefore no label, so it is skipped, as is an entry whose number
      // cannot be parsed. If a number occurs twice, the later label wins.
      return label === undefined || Number.isNaN(number) ? [] : [[number, label] as const];
    }),
  );
}

/** The account's custom label for the colour, falling back to its translated name. */
export function formatAddressColorName(
  color: string,
  customColors: AddressCustomColors = new Map(),
): string {
  const name = getCurrentAddressColor(color);
  // 'brown' becomes sierra at index 1, so its label is looked up under 10. A name outside the list
  // gives -10, which matches no label numbered from 0 upwards.
  const index = NUMBERED_COLORS.indexOf(name) * 10;
  // `||` also passes over an empty label, as in '10|', so the translated name appears instead of a
  // blank. A name without a translation key is shown as white.
  return (
    customColors.get(index) ||
    translate(
      (Object.hasOwn(STRING_CODES, name) && STRING_CODES[name]) || 'cvl_address_color_white',
    )
  );
}
