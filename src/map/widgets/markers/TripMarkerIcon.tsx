import type { ComponentType } from 'react';
import type { ValueOf } from '@/core/types';
import { px } from '@/theme/px';
import { useTheme } from '@/theme/ThemeContext';
import { DestinationIcon } from '@/ui/icons/DestinationIcon';
import type { IconProps } from '@/ui/icons/Icon';
import { PlayIcon } from '@/ui/icons/PlayIcon';
import { PinIcon } from './PinIcon';

export const TRIP_MARKER_TYPES = { END: 'END', START: 'START' } as const;
export type TripMarkerType = ValueOf<typeof TRIP_MARKER_TYPES>;

interface TripMarkerIconProps {
  EndIcon?: ComponentType<IconProps>;
  isSelected?: boolean;
  type: TripMarkerType;
}

export function TripMarkerIcon({
  EndIcon = DestinationIcon,
  isSelected = false,
  type,
}: TripMarkerIconProps) {
  const theme = useTheme();
  const Icon = type === TRIP_MARKER_TYPES.START ? PlayIcon : EndIcon;
  return (
    <PinIcon
      discColor={theme.tripMarkerCircleBackgroundColor}
      fill={isSelected ? theme.tripMarkerBackgroundFillSelected : theme.tripMarkerBackgroundFill}
      size={px(theme.tripMarkerBackgroundHeight)}
      stroke={theme.tripMarkerStroke}
      strokeWidth={theme.tripMarkerStrokeWidth}
    >
      <Icon fill={theme.tripMarkerIconFill} />
    </PinIcon>
  );
}
