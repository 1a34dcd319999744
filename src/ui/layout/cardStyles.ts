import { StyleSheet } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';

export const ICON_COLUMN_WIDTH = 30;

/** Card and row styles, shared with components that render their own card. */
export const createCardStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  return StyleSheet.create({
    card: {
      backgroundColor: theme.cardBackgroundColor,
      borderRadius: px(theme.borderRadius),
      boxShadow: `1px 1px 3px ${theme.cardBoxShadowColor}`,
      marginHorizontal: gutter,
      marginVertical: gutter / 2,
      paddingBottom: gutter,
      paddingHorizontal: gutter,
    },
    disabled: { opacity: Number(theme.buttonDisabledOpacity) },
    header: {
      backgroundColor: theme.cardBackgroundColor,
      borderBottomColor: theme.borderColor,
      borderBottomWidth: px(theme.borderWidth),
      marginBottom: gutter,
      paddingVertical: gutter,
    },
    headerText: { ...theme.fonts.smallTitle, color: theme.cardHeaderTextColor },
    separator: {
      borderTopColor: theme.borderColor,
      borderTopWidth: px(theme.borderWidth),
      marginVertical: gutter,
    },
    /** Aligns the separator with the row's text. */
    separatorBesideIcon: { marginLeft: ICON_COLUMN_WIDTH },
    label: { ...theme.fonts.label, color: theme.cardLabelTextColor },
  });
};

/** The props of the icon in a card row's action button. */
export const getActionIconProps = (theme: Theme) => ({
  fill: theme.cardActionButtonIconFill,
  height: theme.cardActionButtonIconHeight,
  width: theme.cardActionButtonIconWidth,
});
