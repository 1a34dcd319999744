import { formatLocationLabel, type MapLocation } from '@/addresses/model/locations';
import { useIntl } from '@/intl/model/useIntl';
import { MapMarker } from '@/platform/map/MapMarker';
import { px } from '@/theme/px';
import { useTheme } from '@/theme/ThemeContext';
import { LocationIcon } from '@/ui/icons/LocationIcon';
import type { Position } from '@/vocabulary/basics';
import { getMarkerIds } from './getMarkerIds';
import { PIN_ANCHOR, PinIcon } from './PinIcon';
import { Z_INDEX } from './zIndex';

interface LocationMarkerProps {
  isSelected: boolean;
  location: MapLocation | undefined;
  onPress?: () => void;
  position: Partial<Position>;
  testId: string;
}

/** The pin of a search result or of a pressed point. */
export function LocationMarker({ isSelected, location, testId, ...props }: LocationMarkerProps) {
  const theme = useTheme();
  const { localize, translate } = useIntl();
  return (
    <MapMarker
      {...props}
      {...getMarkerIds(testId, location?.locationId ?? '', isSelected)}
      accessibilityLabel={localize(formatLocationLabel, location, translate('mdx_location'))}
      anchor={PIN_ANCHOR}
      zIndex={isSelected ? Z_INDEX.SELECTED : Z_INDEX.PLACE}
    >
      <PinIcon
        fill={
          isSelected
            ? theme.locationMarkerIconSelectedBackgroundFillColor
            : theme.locationMarkerIconBackgroundFillColor
        }
        size={px(theme.locationMarkerIconBackgroundHeight)}
      >
        <LocationIcon
          fill={theme.locationMarkerIconFillColor}
          height={theme.locationMarkerIconHeight}
          width={theme.locationMarkerIconWidth}
        />
      </PinIcon>
    </MapMarker>
  );
}
