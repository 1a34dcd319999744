import type { ComponentProps } from 'react';
import { useSelector } from 'react-redux';
import { formatLocationLabel, type MapLocation } from '@/addresses/model/locations';
import { useIntl } from '@/intl/model/useIntl';
import { LocationCircleIcon } from '@/ui/icons/LocationCircleIcon';
import { ImageHeader } from '@/ui/layout/ImageHeader';
import { createSelectLocationByLocationId } from '../../state/locations';
import { createSelectPointOnMapByPointOnMapId } from '../../state/pointOnMap';

interface LocationHeaderProps extends ComponentProps<typeof ImageHeader> {
  location: MapLocation | undefined;
}

export function LocationHeader({ location, ...props }: LocationHeaderProps) {
  const { localize, translate } = useIntl();
  return (
    <ImageHeader
      {...props}
      icon={<LocationCircleIcon />}
      title={localize(formatLocationLabel, location, translate('mdx_location'))}
    />
  );
}

/** Takes the id of either a search result or the place at a pressed point. */
export function LocationHeaderConnected(ids: { locationId?: string; pointOnMapId?: string }) {
  const location = useSelector(createSelectLocationByLocationId(ids.locationId));
  const pointOnMap = useSelector(createSelectPointOnMapByPointOnMapId(ids.pointOnMapId));
  return <LocationHeader location={location ?? pointOnMap} />;
}
