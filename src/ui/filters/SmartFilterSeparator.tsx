import { StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { SwitchToggle } from '@/ui/controls/SwitchToggle';
import { StyledBadge } from '@/ui/layout/StyledBadge';

interface SmartFilterSeparatorProps {
  count?: string;
  hasPaddingTop?: boolean;
  /** Adds a trailing switch for the whole section. */
  onToggle?: (value: boolean) => void;
  text?: string;
  value?: boolean;
}

const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  return StyleSheet.create({
    line: {
      alignItems: 'center',
      flexDirection: 'row',
      gap: 8,
      paddingBottom: gutter,
      paddingHorizontal: gutter,
    },
    lineApart: { paddingTop: gutter },
    text: {
      ...theme.fonts.mediumTitle,
      color: theme.smartFilterSeparatorFontColor,
      flexShrink: 1,
    },
    toggle: { marginLeft: 'auto' },
  });
};

/** A section heading on a filter screen. */
export function SmartFilterSeparator({
  count,
  hasPaddingTop = false,
  onToggle,
  text,
  value,
}: SmartFilterSeparatorProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={[styles.line, hasPaddingTop && styles.lineApart]}>
      {text ? (
        <Text accessibilityRole="header" style={styles.text}>
          {text}
        </Text>
      ) : null}
      {count ? <StyledBadge number={count} /> : null}
      {onToggle && (
        <SwitchToggle
          accessibilityLabel={text}
          onToggle={onToggle}
          style={styles.toggle}
          value={value}
        />
      )}
    </View>
  );
}
