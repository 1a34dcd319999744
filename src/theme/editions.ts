import { COLORS } from './colors';
import { defaultTheme, type Theme } from './defaultTheme';

interface EditionColors {
  accent: string;
  /** Background of disabled and in-progress elements. */
  lightAccent: string;
  /** Label colour of a disabled button. Defaults to white; set it if `lightAccent` is very pale. */
  textOnLightAccent?: string;
  selectedRow: string;
  /** Colour of headers, bars and dark icons. Defaults to the standard greys. */
  surface?: string;
}

const accented = (accent: string) => ({
  addressIconSelectedFillColor: accent,
  buttonPrimaryBackgroundColor: accent,
  checkboxBackgroundActive: accent,
  checkboxBorderColorActive: accent,
  floatingActionButtonBackgroundColor: accent,
  linkTextColor: accent,
  listItemTextColorActive: accent,
  locationMarkerIconSelectedBackgroundFillColor: accent,
  messageDetailListTextBackground: accent,
  navigationTabBarIconBackgroundActive: accent,
  notificationListItemResolveBackground: accent,
  objectMarkerColorSelected: accent,
  radioButtonSelectedColor: accent,
  styledWizardDotBackgroundColorActive: accent,
  switchToggleBackgroundColor: accent,
  toastBackgroundColorInfo: accent,
});

const onAccent = {
  buttonPrimaryTextColor: COLORS.WHITE,
  messageMarkAsReadButtonIconFill: COLORS.WHITE,
  messageSendBarIconFillColor: COLORS.WHITE,
  messageTextColor: COLORS.WHITE,
  notificationListItemResolveFontColor: COLORS.WHITE,
  toastCloseButtonIconFillInfo: COLORS.WHITE,
  toastTextColorInfo: COLORS.WHITE,
};

const surfaced = (surface: string) => ({
  bottomSheetFullScreenBackgroundColor: surface,
  circleIconBackgroundColorSelected: surface,
  clearButtonIconFill: surface,
  datepickerSelectedDayColor: surface,
  headerBackgroundColor: surface,
  headerTabBackgroundColor: surface,
  hintIconColor: surface,
  mapControlIconFillColor: surface,
  moreViewBackgroundColor: surface,
  moreViewItemIconFill: surface,
  navigationTabBarBackgroundColor: surface,
  navigationTabBarIconBackgroundInactive: surface,
  saveAreaViewBackgroundColor: surface,
  tabBackgroundColor: surface,
  tabIconFillSelected: surface,
});

const createEdition = ({
  accent,
  lightAccent,
  selectedRow,
  surface,
  textOnLightAccent = COLORS.WHITE,
}: EditionColors): Theme => ({
  ...defaultTheme,
  ...accented(accent),
  ...onAccent,
  ...(surface && surfaced(surface)),
  buttonPrimaryDisabledBackgroundColor: lightAccent,
  buttonPrimaryDisabledTextColor: textOnLightAccent,
  orderCircleActiveBackgroundColor: lightAccent,
  listItemBackgroundColorIsSelected: selectedRow,
});

export const pelmoraTheme = createEdition({
  accent: '#53a646',
  lightAccent: '#e4f2e1',
  selectedRow: '#e4f2e1',
  surface: '#00205b',
  textOnLightAccent: COLORS.GREY_50,
});

export const torgaLineTheme = createEdition({
  accent: '#4f6e93',
  lightAccent: 'rgba(79, 110, 147, 0.5)',
  selectedRow: 'rgba(79, 110, 147, 0.25)',
  surface: '#3e3e3e',
});

export const markVaneTheme = createEdition({
  accent: '#f06400',
  lightAccent: 'rgba(240, 100, 0, 0.5)',
  selectedRow: 'rgba(240, 100, 0, 0.25)',
  surface: '#004a5d',
});

export const qVexaTheme = createEdition({
  accent: '#e20074',
  lightAccent: 'rgba(226, 0, 116, 0.5)',
  selectedRow: 'rgba(226, 0, 116, 0.25)',
});
