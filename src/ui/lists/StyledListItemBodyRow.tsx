import { cloneElement, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import type { IconProps } from '@/ui/icons/Icon';
import type { HighlightProps } from './Highlight';
import { StyledListItemText } from './StyledListItemText';

interface StyledListItemBodyRowProps
  extends Pick<
    HighlightProps,
    'allowFontScaling' | 'numberOfLines' | 'searchTerm' | 'selectable' | 'style'
  > {
  /** Rendered below the text. */
  children?: ReactNode;
  /** Gets its colour and size from the theme. */
  icon?: ReactElement<IconProps>;
  /** Rendered unchanged. */
  styledIcon?: ReactNode;
  text?: string;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: 8, marginBottom: 2 },
    icon: { alignItems: 'center', paddingTop: 2, width: px(theme.listItemIconWidth) },
    content: { flex: 1 },
  });

/** One line of a list row. The icon column is always reserved, so that the text lines up. */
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
