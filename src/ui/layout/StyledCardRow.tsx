import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { compareNumbers } from '@/core/comparators';
import { isEmpty } from '@/core/records';
import { useStyles } from '@/theme/ThemeContext';
import { getTestId } from '@/ui/base/testId';
import { createCardStyles, ICON_COLUMN_WIDTH } from './cardStyles';
import { StyledCardRowActionButton, type StyledCardRowControl } from './StyledCardRowActionButton';

export interface StyledCardRowProps {
  /** The value, usually a `StyledCardRowText`. */
  children?: ReactNode;
  controls?: readonly (StyledCardRowControl | false | null | undefined)[];
  icon?: ReactNode;
  label?: ReactNode;
  /** Reserves the icon column, even if the row has no icon. */
  showIcon?: boolean;
  showSeparator?: boolean;
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

const MAX_INLINE_CONTROLS = 2;

const compareActions = (first: StyledCardRowControl, second: StyledCardRowControl): number =>
  compareNumbers(second.sortOrder ?? 0, first.sortOrder ?? 0);

/** A labelled value on a card, with optional action buttons. */
export function StyledCardRow({
  children,
  controls = [],
  icon,
  label,
  showIcon = true,
  showSeparator = false,
  style,
  testId = 'styled-card-row',
}: StyledCardRowProps) {
  const cardStyles = useStyles(createCardStyles);
  const buttons = controls
    .flatMap((control) => (control && !isEmpty(control) ? control : []))
    .sort(compareActions)
    .map((control, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the buttons are stateless and have no unique ID
      <StyledCardRowActionButton {...control} key={index} />
    ));
  const areControlsBelow = controls.length > MAX_INLINE_CONTROLS;
  return (
    <View {...getTestId(testId)} style={[styles.row, style]}>
      {showSeparator && (
        <View style={[cardStyles.separator, showIcon && cardStyles.separatorBesideIcon]} />
      )}
      <View style={styles.line}>
        {showIcon && <View style={styles.icon}>{icon}</View>}
        <View style={styles.content}>
          {label}
          {children}
        </View>
        {!areControlsBelow && buttons}
      </View>
      {areControlsBelow && <View style={styles.controlsBelow}>{buttons}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%' },
  line: { flexDirection: 'row', gap: 10 },
  // The negative margin cancels the row's gap, which the column width already includes.
  icon: { marginRight: -10, paddingTop: 4, width: ICON_COLUMN_WIDTH },
  content: { flex: 1, gap: 2 },
  controlsBelow: { flexDirection: 'row', gap: 10, justifyContent: 'flex-end', marginTop: 8 },
});
