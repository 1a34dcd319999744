/*
 * Renders a time either as plain text or on a coloured tag, depending on its warning level. The
 * level selects a set of theme colour names, and the paused state selects among them, so all
 * colours come from the current theme at render time. The options are exported for the components
 * that pass them through to here.
 */
import { StyleSheet } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { useTheme } from '@/theme/ThemeContext';
import { StyledTag } from '@/ui/layout/StyledTag';
import { StyledListItemText } from '@/ui/lists/StyledListItemText';
import { RdtTimesWarningLevels } from '@/vocabulary/remainingDrivingTimes';

export interface RdtTextOptions {
  /**
   * Leaves the colour of plain text to the list item. Text on a tag gets its own colour
   * regardless.
   */
  inList?: boolean;
  /** The colours are lighter while the driver is on a break. */
  isPaused: boolean;
  searchTerm?: string;
}

interface RdtTextProps extends RdtTextOptions {
  children: string;
  warningLevel?: RdtTimesWarningLevels;
}

const { NO_WARNING, OVERDUE, SOON_OVERDUE } = RdtTimesWarningLevels;

/**
 * Holds the names of theme colours, not their values, so one table serves whichever theme is
 * active. NO_WARNING has no entry and must be handled before the lookup.
 */
const TAG_COLORS = {
  [OVERDUE]: {
    background: 'rdtTagOverdueBackgroundColor',
    lightBackground: 'rdtTagOverdueLightBackgroundColor',
    text: 'rdtTagTextColor',
  },
  [SOON_OVERDUE]: {
    background: 'rdtTagSoonOverdueBackgroundColor',
    lightBackground: 'rdtTagSoonOverdueLightBackgroundColor',
    text: 'rdtTagSoonOverdueTextColor',
  },
} as const satisfies Record<string, Record<string, keyof Theme>>;

/** A driving time, on a coloured tag if it is running out or exceeded. */
export function RdtText({
  inList = false,
  isPaused,
  warningLevel = NO_WARNING,
  ...props
}: RdtTextProps) {
  const theme = useTheme();
  if (warningLevel === NO_WARNING) {
    const color = isPaused ? theme.rdtTagLightTextColor : theme.cardTextColor;
    return <StyledListItemText {...props} style={[styles.text, !inList && { color }]} />;
  }
  // A level without an entry would make this throw. OVERDUE while paused gives the light overdue
  // background with the text colour of SOON_OVERDUE.
  const { background, lightBackground, text } = TAG_COLORS[warningLevel];
  // White is unreadable on the light backgrounds.
  const color = isPaused ? theme.rdtTagSoonOverdueTextColor : theme[text];
  return (
    <StyledTag
      style={[styles.tag, { backgroundColor: theme[isPaused ? lightBackground : background] }]}
    >
      <StyledListItemText {...props} style={{ color }} />
    </StyledTag>
  );
}

const styles = StyleSheet.create({
  tag: { paddingHorizontal: 4, paddingVertical: 0 },
  // Wraps on a narrow screen.
  text: { flexShrink: 1 },
});
