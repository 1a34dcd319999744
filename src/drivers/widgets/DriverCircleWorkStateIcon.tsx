/*
 * Draws a round, coloured badge for a driver's work state. The event source picks one of two
 * tables, the work state picks the symbol and background in it, and the theme turns the background
 * key into a colour. A state that the chosen table lacks still gets a badge, with the default
 * background and no symbol.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useTheme } from '@/theme/ThemeContext';
import { AvailableTachoIcon } from '@/ui/icons/AvailableTachoIcon';
import { BreakTachoIcon } from '@/ui/icons/BreakTachoIcon';
import { CoffeeCupIcon } from '@/ui/icons/CoffeeCupIcon';
import { DrivingTachoIcon } from '@/ui/icons/DrivingTachoIcon';
import { DrivingTimeIcon } from '@/ui/icons/DrivingTimeIcon';
import { HelpIcon } from '@/ui/icons/HelpIcon';
import type { IconProps } from '@/ui/icons/Icon';
import { OtherWorkTachoIcon } from '@/ui/icons/OtherWorkTachoIcon';
import { WorkFinishedIcon } from '@/ui/icons/WorkFinishedIcon';
import { DeviceTypes } from '@/vocabulary/devices';
import type { CurrentWorkState, WorkStates } from '@/vocabulary/workStates';

/**
 * Narrows the theme keys to the badge backgrounds, so a misspelt key in the tables fails to
 * compile.
 */
type Background = Extract<keyof Theme, `workStateIcon${string}BackgroundColor`>;
/**
 * Partial, because neither table covers the states of the other. Readers must handle a missing
 * entry.
 */
type Badges = Partial<Record<WorkStates, readonly [ComponentType<IconProps>, Background]>>;

const TACHOGRAPH_BADGES: Badges = {
  AVAILABLE: [AvailableTachoIcon, 'workStateIconTachographAvailableBackgroundColor'],
  DRIVING: [DrivingTachoIcon, 'workStateIconTachographDrivingBackgroundColor'],
  OTHER_WORK: [OtherWorkTachoIcon, 'workStateIconTachographOtherWorkBackgroundColor'],
  PAUSE: [BreakTachoIcon, 'workStateIconTachographPauseBackgroundColor'],
  UNKNOWN: [HelpIcon, 'workStateIconTachographUnknownBackgroundColor'],
};

/**
 * Used for every source other than a tachograph. PAUSE is in both tables but looks different here,
 * while FREETIME and WORKING have no tachograph entry.
 */
const OTHER_BADGES: Badges = {
  FREETIME: [WorkFinishedIcon, 'workStateIconOtherFreeTimeBackgroundColor'],
  PAUSE: [CoffeeCupIcon, 'workStateIconOtherPauseBackgroundColor'],
  WORKING: [DrivingTimeIcon, 'workStateIconOtherWorkBackgroundColor'],
};

/** A white symbol is too faint on their backgrounds. */
const LIGHT_BADGES: readonly WorkStates[] = ['OTHER_WORK', 'PAUSE', 'WORKING'];

const SYMBOL_SCALE = 0.7;

interface DriverCircleWorkStateIconProps {
  /** A theme length. */
  size: string;
  workState: CurrentWorkState;
}

/** A round badge with the symbol that the reporting device uses for the work state. */
export function DriverCircleWorkStateIcon({ size, workState }: DriverCircleWorkStateIconProps) {
  const theme = useTheme();
  const isTachograph = workState.workStateEventSource === DeviceTypes.TACHOGRAPH;
  const badge = (isTachograph ? TACHOGRAPH_BADGES : OTHER_BADGES)[workState.workState];
  const Icon = badge?.[0];
  // Decided by the work state alone, so PAUSE gets the same fill in both tables.
  const fill = LIGHT_BADGES.includes(workState.workState)
    ? theme.workStateIconFillColorOnLight
    : theme.workStateIconFillColor;
  // The theme length has to become a number before it can be halved for the corner radius, which
  // makes the square view a circle.
  const diameter = px(size);
  // A diameter of 20 gives a symbol of 14. The icons take their size as a string.
  const symbolSize = String(diameter * SYMBOL_SCALE);
  return (
    <View
      style={[
        styles.badge,
        {
          backgroundColor: theme[badge?.[1] ?? 'workStateIconBackgroundColor'],
          borderRadius: diameter / 2,
          height: diameter,
          width: diameter,
        },
      ]}
    >
      {Icon && <Icon fill={fill} height={symbolSize} width={symbolSize} />}
    </View>
  );
}

const styles = StyleSheet.create({ badge: { alignItems: 'center', justifyContent: 'center' } });
