/*
 * Draws an exclamation mark in the theme colour of an infringement level. Size and style pass
 * straight through to the icon, while the fill is set here and is not open to callers.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { useTheme } from '@/theme/ThemeContext';
import { ExclamationMarkIcon } from '@/ui/icons/ExclamationMarkIcon';
import { RdtInfringementLevels } from '@/vocabulary/remainingDrivingTimes';

interface DriverRdtInfringementIconProps {
  height?: string;
  /**
   * Counts as minor when omitted or undefined.
   */
  infringementLevelType?: RdtInfringementLevels;
  style?: StyleProp<ViewStyle>;
  width?: string;
}

/**
 * The table has an entry for each of the four levels. A level added to the type needs a colour
 * here, or the lookup no longer type-checks.
 */
const getColor = (theme: Theme, level: RdtInfringementLevels): string =>
  ({
    [RdtInfringementLevels.MINOR]: theme.driverRdtInfringementIconBackgroundMinor,
    [RdtInfringementLevels.SERIOUS]: theme.driverRdtInfringementIconBackgroundSerious,
    [RdtInfringementLevels.VERY_SERIOUS]: theme.driverRdtInfringementIconBackgroundVerySerious,
    [RdtInfringementLevels.MOST_SERIOUS]: theme.driverRdtInfringementIconBackgroundMostSerious,
  })[level];

/** Flags a violation of the driving-time rules. */
export function DriverRdtInfringementIcon({
  infringementLevelType = RdtInfringementLevels.MINOR,
  ...properties
}: DriverRdtInfringementIconProps) {
  const theme = useTheme();
  return <ExclamationMarkIcon {...properties} fill={getColor(theme, infringementLevelType)} />;
}
