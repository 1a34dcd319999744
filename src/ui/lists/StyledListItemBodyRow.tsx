import { cloneElement, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import type { IconProps } from '@/ui/icons/Icon';
import type { HighlightProps } from './Highlight';
import { StyledListItemText } from './StyledListItemText';

interface StyledListItemBodyRowProps
  extends Pick<HighlightProps, 'allowFontScaling' | 'numberOfLines' | 'searchTerm' | 'style'> {
  /** Drawn below the text. */
  children?: ReactNode;
  /** Takes colour and size from the theme. */
  icon?: ReactElement<IconProps>;
  /** Drawn as it is. */
  styledIcon?: ReactNode;
  text?: string;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: 8, marginBottom: 2 },
    icon: { alignItems: 'center', paddingTop: 2, width: px(theme.listItemIconWidth) },
    content: { flex: 1 },
  });

/** One line of a list row; without an icon too its text stands in line with the others. */
export function StyledListItemBodyRow({
  children,
  icon,
  numberOfLines = 1,
  styledIcon,
  text,
  ...props
}: StyledListItemBodyRowProps) {
  const styles = useStyles(createStyles);
  const theme = useTheme();
  if (!icon && !styledIcon && !text && !children) return null;
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        {icon &&
          cloneElement(icon, {
            fill: theme.listItemIconFillColor,
            height: theme.listItemIconHeight,
            width: theme.listItemIconWidth,
          })}
        {styledIcon}
      </View>
      <View style={styles.content}>
        {text ? (
          <StyledListItemText {...props} numberOfLines={numberOfLines}>
            {text}
          </StyledListItemText>
        ) : null}
        {children}
      </View>
    </View>
  );
}
