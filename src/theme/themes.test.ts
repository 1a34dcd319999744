/*
 * Checks the theme table and its lookup: themes must share one set of keys in both modes, unknown
 * names must fall back to the default theme, and text must stand out from its surface. Colour
 * strings go through parse and luminance into contrast, which returns a WCAG ratio that the tests
 * compare with a minimum. The dark variants are collected once, when the module loads, and shared
 * by the tests that need them.
 */
import { COLORS } from './colors';
import { defaultTheme, type Theme } from './defaultTheme';
import { getThemeObjectToUse, THEMES } from './themes';

/**
 * Keys whose value is not a string map to never, which vanishes from the union, so a misspelt or
 * non-string key in the pair table is a type error.
 */
type ColorKey = { [Key in keyof Theme]: Theme[Key] extends string ? Key : never }[keyof Theme];

interface Color {
  channels: [number, number, number];
  opacity: number;
}

/**
 * Expects either rgba() with all four components or a hex colour of three or six digits. Hex
 * colours count as fully opaque.
 */
function parse(text: string): Color {
  const rgba = /^rgba\((\d+), *(\d+), *(\d+), *([\d.]+)\)$/.exec(text);
  if (rgba) {
    const [, red, green, blue, opacity] = rgba.map(Number);
    return { channels: [red ?? 0, green ?? 0, blue ?? 0], opacity: opacity ?? 1 };
  }
  // Doubles each digit of a short colour: "#1af" becomes "#11aaff". The "#" is not a word
  // character, so it stays single and slice(1) can drop it.
  const digits = text.length === 4 ? text.replace(/\w/g, '$&$&') : text;
  const value = Number.parseInt(digits.slice(1), 16);
  return { channels: [value >> 16, (value >> 8) & 255, value & 255], opacity: 1 };
}

/** WCAG relative luminance of a colour composited over a background. */
function luminance(text: string, background: string): number {
  const { channels, opacity } = parse(text);
  // Only the channels of the background count; its own opacity is not used.
  const below = parse(background).channels;
  const [red, green, blue] = channels.map((channel, index) => {
    // Blends by opacity, then scales to 0–1: white at opacity 0.5 over black gives 255 * 0.5 / 255
    // = 0.5. The next line turns that sRGB share into linear light, about 0.21.
    const share = (channel * opacity + (below[index] ?? 0) * (1 - opacity)) / 255;
    return share <= 0.03928 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * (red ?? 0) + 0.7152 * (green ?? 0) + 0.0722 * (blue ?? 0);
}

function contrast(text: string, surface: string, background: string): number {
  // Sorting makes the ratio independent of which colour is lighter. The surface may be translucent
  // too, so it is first blended with the background.
  const [dark = 0, light = 0] = [luminance(text, surface), luminance(surface, background)].sort(
    (a, b) => a - b,
  );
  // Ranges from 1 for equal luminance to 21 for black on white, which is 1.05 / 0.05.
  return (light + 0.05) / (dark + 0.05);
}

/**
 * Pairs of name and theme, the same shape as Object.entries(THEMES), so that both can feed
 * test.each.
 */
const DARK = Object.keys(THEMES).map((name) => [name, getThemeObjectToUse(name, true)] as const);

describe('themes', () => {
  test.each(Object.entries(THEMES))(
    '%s defines every key in light and dark mode',
    (name, theme) => {
      // Comparing arrays also compares order. Spreading the dark colours over a theme keeps the
      // position of existing keys and appends new ones, so a key that only dark mode defines fails
      // here.
      const keys = Object.keys(defaultTheme);
      expect(Object.keys(theme)).toEqual(keys);
      expect(Object.keys(getThemeObjectToUse(name, true))).toEqual(keys);
    },
  );

  test('falls back to the same default theme object for an unknown or inherited name', () => {
    // Every object inherits "constructor", so a plain THEMES[name] would return a function instead
    // of a theme. toBe compares identity, which the style cache relies on.
    expect(getThemeObjectToUse('constructor', false)).toBe(defaultTheme);
    expect(getThemeObjectToUse('dark', true)).toBe(getThemeObjectToUse('default', true));
  });

  // Each background, followed by the text colours used on it.
  const DARK_TEXT_PAIRS: readonly (readonly [surface: ColorKey, ...texts: ColorKey[]])[] = [
    ['viewBackgroundColor', 'defaultTextColor', 'defaultTextHeadlineColor', 'linkTextColor'],
    ['viewBackgroundColor', 'noDataIndicatorFontColor', 'formValueColor', 'formLabelErrorColor'],
    ['headerBackgroundColor', 'headerFontColor', 'tabTextColor', 'tabTextColorSelected'],
    [
      'listItemBackgroundColor',
      'listItemTitleColor',
      'listItemTextColor',
      'listItemTextColorActive',
    ],
    ['listItemBackgroundColorIsSelected', 'listItemTitleColor', 'listItemTextColor'],
    ['listStickyHeaderBackgroundColor', 'listStickyHeaderColor'],
    ['cardBackgroundColor', 'cardHeaderTextColor', 'cardTextColor', 'cardLabelTextColor'],
    ['cardBackgroundColor', 'cardTextSmallColor', 'cardTextColorHighlight'],
    ['compactViewBackgroundColor', 'compactViewElementTextColor'],
    ['modalContentBackground', 'cardHeaderTextColor', 'cardTextColor'],
    ['textInputBackgroundColor', 'textInputColor', 'textInputPlaceholderTextColor'],
    ['buttonPrimaryBackgroundColor', 'buttonPrimaryTextColor'],
    ['buttonDefaultBackgroundColor', 'buttonDefaultTextColor'],
    ['smartFilterBackgroundColor', 'smartFilterButtonsFontColor', 'smartFilterSeparatorFontColor'],
    ['authViewBackgroundColor', 'authViewTextColor', 'linkTextColor'],
    ['moreViewBackgroundColor', 'moreViewTextColor', 'versionTextColor'],
    ['messageDetailListTextBackground', 'messageTextColor'],
    ['messageDetailListTextBackgroundLeft', 'messageTextColorShownLeft'],
    ['messageDetailListBackground', 'messageDetailListTimeColor'],
    ['messageSendBarInputBackground', 'textInputColor'],
    ['progressCircleBackgroundColor', 'progressCircleFontColor'],
    ['hintBackgroundColor', 'hintIconColor', 'defaultTextColor'],
    ['objectMarkerLoadingBackgroundColor', 'defaultTextColor'],
    ['styledWizardBackgroundColor', 'welcomeWizardStepTextColor'],
    ['styledWizardContentBackgroundColor', 'welcomeWizardStepSmallTextColor'],
    ['toastBackgroundColorInfo', 'toastTextColorInfo'],
    ['datepickerSelectedDayColor', 'datepickerSelectedDayTextColor'],
    ['datepickerTodayBackgroundColor', 'defaultTextColor'],
  ];

  test.each(DARK)('%s has readable text in dark mode', (_, theme) => {
    const pairs = DARK_TEXT_PAIRS.flatMap(([surface, ...texts]) =>
      texts.map((text) => ({
        pair: `${text} on ${surface}`,
        contrast: contrast(theme[text], theme[surface], theme.viewBackgroundColor),
      })),
    );
    // Comparing the failing pairs with an empty list makes a failure print each pair with its
    // ratio. WCAG AA asks for 4.5 for normal text.
    expect(pairs.filter((pair) => pair.contrast < 4.5)).toEqual([]);
  });

  // Icons need less contrast than body text.
  test.each(Object.entries(THEMES))('%s has enough contrast on its accent colour', (_, theme) => {
    const ratios = [
      contrast(theme.checkboxIconFill, theme.checkboxBackgroundActive, COLORS.WHITE),
      contrast(
        theme.floatingActionButtonIconFillColor,
        theme.floatingActionButtonBackgroundColor,
        COLORS.WHITE,
      ),
      contrast(theme.toastTextColorInfo, theme.toastBackgroundColorInfo, COLORS.WHITE),
      contrast(theme.buttonPrimaryTextColor, theme.buttonPrimaryBackgroundColor, COLORS.WHITE),
    ];
    // 3 is the WCAG AA minimum for icons and large text. Checking the smallest ratio covers all
    // four.
    expect(Math.min(...ratios)).toBeGreaterThanOrEqual(3);
  });

  // WCAG sets no minimum for disabled controls, so the low limit only catches a label that nearly
  // blends into its button.
  test.each([...Object.entries(THEMES), ...DARK])(
    '%s: a disabled button label is visible',
    (_, theme) => {
      const text = theme.buttonPrimaryDisabledTextColor;
      const surface = theme.buttonPrimaryDisabledBackgroundColor;
      expect(contrast(text, surface, theme.viewBackgroundColor)).toBeGreaterThan(1.5);
    },
  );
});
