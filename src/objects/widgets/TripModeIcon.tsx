import type { ComponentType } from 'react';
import { useTheme } from '@/theme/ThemeContext';
import { BusinessTripIcon } from '@/ui/icons/BusinessTripIcon';
import { CommuteTripIcon } from '@/ui/icons/CommuteTripIcon';
import type { IconProps } from '@/ui/icons/Icon';
import { OdometerIcon } from '@/ui/icons/OdometerIcon';
import { PrivateTripIcon } from '@/ui/icons/PrivateTripIcon';
import { UnknownTripIcon } from '@/ui/icons/UnknownTripIcon';
import { TripModes } from '@/vocabulary/trips';

interface TripModeIconProps {
  fill?: string;
  size?: string;
  /** A trip mode or a logbook mode. */
  tripMode: string | null | undefined;
}

const ICONS: Readonly<Record<string, ComponentType<IconProps>>> = {
  [TripModes.BUSINESS]: BusinessTripIcon,
  [TripModes.COMMUTE]: CommuteTripIcon,
  [TripModes.CORRECTION]: OdometerIcon,
  [TripModes.PRIVATE]: PrivateTripIcon,
};

export function TripModeIcon({ fill, size = '16', tripMode }: TripModeIconProps) {
  const theme = useTheme();
  if (tripMode === TripModes.WAYTOWORK) return null;
  const Icon = ICONS[String(tripMode).toUpperCase()] ?? UnknownTripIcon;
  return <Icon fill={fill ?? theme.cardIconFillColor} width={size} />;
}
