/*
 * Draws one pressable row of a settings or menu card: an optional icon, the text, an optional
 * badge and an optional arrow. Colours and icon sizes come from the theme, so callers supply only
 * content and behaviour.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { Touchable } from '@/ui/base/Touchable';
import { ArrowRightIcon } from '@/ui/icons/ArrowRightIcon';
import type { IconProps } from '@/ui/icons/Icon';

interface NavigationListItemProps {
  /** Indicates pending items behind the entry. */
  badge?: ReactNode;
  /**
   * Blocks presses and also dims the row.
   */
  disabled?: boolean;
  /**
   * A component, not a rendered element, because the row itself passes in the fill and size.
   */
  Icon?: ComponentType<IconProps>;
  /** Whether the entry opens another screen of the app. */
  isLink?: boolean;
  /**
   * Called without arguments; the row's wrapper keeps the press event from reaching the caller.
   */
  onPress: () => void;
  testId?: string;
  text: string;
}

/**
 * The text takes the free width through `flex: 1`, which pushes the badge and arrow to the right
 * edge. The opacity goes through `Number` because the style needs a numeric value.
 */
const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  return StyleSheet.create({
    row: {
      alignItems: 'center',
      flexDirection: 'row',
      gap: 1.5 * gutter,
      minHeight: 56,
      paddingHorizontal: 1.5 * gutter,
      paddingVertical: gutter,
    },
    disabled: { opacity: Number(theme.buttonDisabledOpacity) },
    text: { ...theme.fonts.bigBody, color: theme.settingsMenuFontColor, flex: 1 },
  });
};

/**
 * Rows that pass no `testId` share the default one, so a query for it can match several rows on a
 * screen.
 */
export function NavigationListItem({
  badge,
  disabled = false,
  Icon,
  isLink = false,
  onPress,
  testId = 'more-navigation-list-item',
  text,
}: NavigationListItemProps) {
  const styles = useStyles(createStyles);
  const theme = useTheme();
  return (
    <Touchable
      disabled={disabled}
      onPress={() => onPress()}
      style={[styles.row, disabled && styles.disabled]}
      testId={testId}
    >
      {Icon && (
        <Icon
          fill={theme.moreViewItemIconFill}
          height={theme.moreViewIconHeight}
          width={theme.moreViewIconWidth}
        />
      )}
      <Text style={styles.text}>{text}</Text>
      {badge}
      {isLink && (
        <View>
          <ArrowRightIcon fill={theme.settingsFilterIconFill} height="16" width="16" />
        </View>
      )}
    </Touchable>
  );
}
