import type { ComponentType } from 'react';
import { useIntl } from '@/intl/model/useIntl';
import { getMarkerIds } from '@/map/widgets/markers/getMarkerIds';
import { PIN_ANCHOR } from '@/map/widgets/markers/PinIcon';
import { TRIP_MARKER_TYPES, TripMarkerIcon } from '@/map/widgets/markers/TripMarkerIcon';
import { MapMarker } from '@/platform/map/MapMarker';
import type { IconProps } from '@/ui/icons/Icon';
import type { Position } from '@/vocabulary/basics';
import { getPositionString } from '@/vocabulary/positions';

interface TrackEnd {
  description: string;
  position: Position | null | undefined;
}

interface TrackMarkersProps {
  end?: TrackEnd;
  EndIcon?: ComponentType<IconProps>;
  /** A trace has none, so its markers are identified by their positions. */
  recordId?: string;
  start: TrackEnd;
  testId: string;
}

/** The pins at both ends of a line. A line that ends where it began has only the first. */
export function TrackMarkers({ end, EndIcon, recordId, start, testId }: TrackMarkersProps) {
  const { translate } = useIntl();
  const { END, START } = TRIP_MARKER_TYPES;
  const getProps = (place: TrackEnd, type: string) => {
    const { id, ...ids } = getMarkerIds(testId, recordId ?? getPositionString(place.position, '-'));
    return { ...ids, ...place, anchor: PIN_ANCHOR, id: `${id}-${type}` };
  };
  return (
    <>
      <MapMarker {...getProps(start, START)} title={translate('mdx_start')}>
        <TripMarkerIcon type={START} />
      </MapMarker>
      {end && getPositionString(end.position) !== getPositionString(start.position) && (
        <MapMarker {...getProps(end, END)} title={translate('mdx_end')}>
          <TripMarkerIcon EndIcon={EndIcon} type={END} />
        </MapMarker>
      )}
    </>
  );
}
