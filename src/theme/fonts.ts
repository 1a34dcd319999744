import { isAndroid } from '@/platform/device';

/**
 * One family per weight. Given a `fontWeight`, Android and browsers would synthesise bold from the
 * regular face, so styles set only the family.
 */
export const FONT_FAMILY = isAndroid()
  ? {
      MONTSERRAT: 'montserratRegular',
      MONTSERRAT_SEMI_BOLD: 'montserratSemiBold',
      MONTSERRAT_BOLD: 'montserratBold',
      NOTOSANS: 'notoSans',
      NOTOSANS_BOLD: 'notoSansBold',
    }
  : {
      MONTSERRAT: 'Montserrat',
      MONTSERRAT_SEMI_BOLD: 'Montserrat-semibold',
      MONTSERRAT_BOLD: 'Montserrat-bold',
      NOTOSANS: 'notoSans',
      NOTOSANS_BOLD: 'notoSans-bold',
    };

/** Text styles without colour, to be spread into a component's own style. */
export const defaultFonts = {
  bigBody: { fontFamily: FONT_FAMILY.NOTOSANS, fontSize: 16, lineHeight: 21 },
  bigBoldTitle: { fontFamily: FONT_FAMILY.MONTSERRAT_BOLD, fontSize: 20, lineHeight: 25 },
  bigTitle: { fontFamily: FONT_FAMILY.MONTSERRAT_SEMI_BOLD, fontSize: 20, lineHeight: 25 },
  boldBigBody: { fontFamily: FONT_FAMILY.NOTOSANS_BOLD, fontSize: 16, lineHeight: 21 },
  boldRegularBody: { fontFamily: FONT_FAMILY.NOTOSANS_BOLD, fontSize: 14, lineHeight: 19 },
  extraSmallTitle: { fontFamily: FONT_FAMILY.MONTSERRAT, fontSize: 14, lineHeight: 19 },
  extraSmallTitleBold: {
    fontFamily: FONT_FAMILY.MONTSERRAT_SEMI_BOLD,
    fontSize: 15,
    lineHeight: 19,
  },
  label: { fontFamily: FONT_FAMILY.NOTOSANS, fontSize: 12, lineHeight: 16 },
  labelBold: { fontFamily: FONT_FAMILY.NOTOSANS_BOLD, fontSize: 12, lineHeight: 16 },
  mediumTitle: { fontFamily: FONT_FAMILY.MONTSERRAT_SEMI_BOLD, fontSize: 18, lineHeight: 23 },
  mediumTitleBolder: {
    fontFamily: FONT_FAMILY.MONTSERRAT_BOLD,
    fontSize: 18,
    lineHeight: 23,
    textTransform: 'uppercase' as const,
  },
  mediumTitleRegular: { fontFamily: FONT_FAMILY.MONTSERRAT, fontSize: 18, lineHeight: 23 },
  regularBody: { fontFamily: FONT_FAMILY.NOTOSANS, fontSize: 14, lineHeight: 19 },
  smallLabel: { fontFamily: FONT_FAMILY.NOTOSANS, fontSize: 11, lineHeight: 14 },
  smallTitle: {
    fontFamily: FONT_FAMILY.MONTSERRAT_SEMI_BOLD,
    fontSize: 16,
    lineHeight: 21,
    textTransform: 'uppercase' as const,
  },
  smallTitleRegular: { fontFamily: FONT_FAMILY.MONTSERRAT, fontSize: 16, lineHeight: 21 },
};
