import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { hasObjectViewTrackControlFlag } from '@/account/model/recordPermissions';
import { selectAddressesData } from '@/addresses/state/addresses';
import { combineStrings } from '@/core/strings';
import { formatSpanEnd, formatSpanStart } from '@/intl/model/timeSpans';
import { useIntl } from '@/intl/model/useIntl';
import { resetMapModuleSelectedTripId } from '@/map/state/mapModule';
import { MapPlaceholder } from '@/map/widgets/MapPlaceholder';
import { MapWithDetails } from '@/map/widgets/MapWithDetails';
import { DetailMapTraceConnected } from '@/map/widgets/markers/DetailMapTraceConnected';
import { ObjectMarkerConnected } from '@/map/widgets/markers/ObjectMarkerConnected';
import type { ScreenProps } from '@/navigation/model/params';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { resetObjectsModuleSelectedTripId } from '@/objects/state/objectsModule';
import { ObjectHeaderConnected } from '@/objects/widgets/ObjectHeaderConnected';
import { useRequest } from '@/sync/widgets/useRequest';
import { StyledSafeAreaView } from '@/ui/base/StyledSafeAreaView';
import type { TripRecord } from '@/vocabulary/trips';
import { formatTripEndLocation, formatTripStartLocation } from '../model/formatTrip';
import { getTracksRequest, getTripLine } from '../model/tracks';
import { CURRENT_TRACE_RESOURCE_ID, isCurrentTraceDrivingTrip } from '../model/trips';
import { tracksResource } from '../state/tracks';
import { tripsResource } from '../state/trips';
import { createSelectTrip, createSelectTripsRequest } from '../state/tripsList';
import { TrackMarkers } from '../widgets/TrackMarkers';
import { TripCard } from '../widgets/TripCard';
import { useCurrentTrace } from '../widgets/useCurrentTrace';
import { useTrack } from '../widgets/useTrack';

interface TripMapProps {
  objectId: string;
  trip: TripRecord;
}

function useMarkerDescriptions(trip: TripRecord) {
  const { localize } = useIntl();
  const addresses = useSelector(selectAddressesData);
  return localize(() => ({
    end: combineStrings([formatSpanEnd(trip, ''), formatTripEndLocation(trip, addresses)], ', '),
    start: combineStrings(
      [formatSpanStart(trip, ''), formatTripStartLocation(trip, addresses)],
      ', ',
    ),
  }));
}

function FinishedTrip({ objectId, trip }: TripMapProps) {
  const { data, send, status } = useTrack(
    tracksResource,
    objectId,
    getTracksRequest(objectId, trip),
  );
  const line = getTripLine(trip, data);
  const descriptions = useMarkerDescriptions(trip);
  return (
    <MapWithDetails
      details={<TripCard objectId={objectId} trip={trip} />}
      fitToPositions={line}
      placeholder={<MapPlaceholder onRetry={send} status={status} />}
    >
      <TrackMarkers
        end={{ description: descriptions.end, position: line.at(-1) }}
        recordId={trip.tripId ?? ''}
        start={{ description: descriptions.start, position: line[0] }}
        testId="trip-marker"
      />
      <DetailMapTraceConnected objectId={objectId} trackPositions={line} />
    </MapWithDetails>
  );
}

function DriveInProgress({ objectId, trip }: TripMapProps) {
  const object = useSelector(createSelectObjectByObjectId(objectId));
  const line = useCurrentTrace(objectId);
  const descriptions = useMarkerDescriptions(trip);
  return (
    <MapWithDetails
      details={<TripCard objectId={objectId} trip={trip} />}
      fitToPositions={[trip.startPosition, ...line, object?.position]}
      // A map is fitted only once, and the line can arrive after it has opened.
      key={String(line.length > 0)}
      objectId={objectId}
      showDetailMap={hasObjectViewTrackControlFlag(object)}
    >
      <ObjectMarkerConnected ignoresPress isSelected objectId={objectId} />
      <TrackMarkers
        recordId={CURRENT_TRACE_RESOURCE_ID}
        start={{ description: descriptions.start, position: trip.startPosition }}
        testId="trip-marker"
      />
      <DetailMapTraceConnected objectId={objectId} trackPositions={line} />
    </MapWithDetails>
  );
}

/** The trip as last known, because a drive in progress can end before its trip is available. */
function useTrip(objectId: string, tripId: string): TripRecord | undefined {
  const [known, setKnown] = useState<TripRecord>();
  const trip = useSelector(createSelectTrip(objectId, known?.tripId ?? tripId, known?.startTime));
  if (trip && trip !== known) setKnown(trip);
  return trip ?? known;
}

function Trip({ objectId, tripId }: ScreenProps<'tripDetails'>) {
  const trip = useTrip(objectId, tripId);
  // Another tab may have replaced the list that the trip was opened from.
  const request = useSelector(createSelectTripsRequest(objectId));
  const { send, status } = useRequest(tripsResource, request, { reuse: true });
  if (!trip && status !== 'loaded') return <MapPlaceholder onRetry={send} status={status} />;

  const shown = trip ?? { tripId };
  const TripMap = isCurrentTraceDrivingTrip(shown) ? DriveInProgress : FinishedTrip;
  return <TripMap objectId={objectId} trip={shown} />;
}

export default function TripDetails({ objectId, tripId }: ScreenProps<'tripDetails'>) {
  const dispatch = useDispatch();
  useEffect(
    () => () => {
      dispatch(resetMapModuleSelectedTripId());
      dispatch(resetObjectsModuleSelectedTripId());
    },
    [dispatch],
  );
  return (
    <StyledSafeAreaView>
      <ObjectHeaderConnected objectId={objectId} />
      <Trip key={`${objectId} ${tripId}`} objectId={objectId} tripId={tripId} />
    </StyledSafeAreaView>
  );
}
