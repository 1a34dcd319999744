import { useIntl } from '@/intl/model/useIntl';
import { LocationCircleIcon } from '@/ui/icons/LocationCircleIcon';
import {
  formatLocationLabel,
  formatLocationPosition,
  type MaybeLocation,
} from '../model/locations';
import { PlaceListItem, type PlaceRowProps } from './PlaceListItem';

export function LocationsListItem({
  location,
  ...props
}: PlaceRowProps & { location: MaybeLocation }) {
  const { localize } = useIntl();
  return (
    <PlaceListItem
      {...props}
      icon={<LocationCircleIcon />}
      id={location?.locationId}
      testId="locations-list-item"
      text={localize(formatLocationPosition, location)}
      title={localize(formatLocationLabel, location)}
    />
  );
}
