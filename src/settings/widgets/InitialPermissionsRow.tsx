/*
 * Lays out one consent question as a headline, its explanation and a labelled switch. The row is
 * controlled: `value` comes from the parent and changes go back through `onToggle`, so no state is
 * kept here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { SwitchToggle } from '@/ui/controls/SwitchToggle';
import { StyledModalHeadline } from '@/ui/overlays/StyledModalHeadline';

interface InitialPermissionsRowProps {
  /** The consent text. */
  children: ReactNode;
  headline: string;
  /**
   * Used twice, as the visible text and as the accessibility label of the switch, because the two
   * are separate elements.
   */
  label: string;
  onToggle: (value: boolean) => void;
  value: boolean;
}

/**
 * `flex: 1` gives the label the width left over by the switch, so a long label wraps, to two lines
 * at most, inside the row.
 */
const createStyles = (theme: Theme) =>
  StyleSheet.create({
    switchRow: { alignItems: 'center', flexDirection: 'row', marginVertical: px(theme.gridGutter) },
    label: { ...theme.fonts.bigBody, color: theme.cardTextColor, flex: 1 },
  });

/** One consent item, with its switch. */
export function InitialPermissionsRow({
  children,
  headline,
  label,
  onToggle,
  value,
}: InitialPermissionsRowProps) {
  const styles = useStyles(createStyles);
  return (
    <View>
      <StyledModalHeadline>{headline}</StyledModalHeadline>
      {children}
      <View style={styles.switchRow}>
        <SwitchToggle accessibilityLabel={label} onToggle={onToggle} value={value} />
        <Text numberOfLines={2} style={styles.label}>
          {label}
        </Text>
      </View>
    </View>
  );
}
