import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { type Interval, intervalToString } from '@/intl/model/intervals';
import { useIntl } from '@/intl/model/useIntl';
import { DetailMapConnected } from '@/map/widgets/DetailMapConnected';
import { DetailMapControls } from '@/map/widgets/DetailMapControls';
import { MapPlaceholder } from '@/map/widgets/MapPlaceholder';
import { DetailMapTraceConnected } from '@/map/widgets/markers/DetailMapTraceConnected';
import { NoPositionIndicator } from '@/map/widgets/NoPositionIndicator';
import { StopIcon } from '@/ui/icons/StopIcon';
import { StyledTabContent } from '@/ui/layout/StyledTabContent';
import type { TrackRecord } from '@/vocabulary/tracks';
import { getLine, getTraceRequest, hasValidPosition, isLargeTrace } from '../model/tracks';
import { includesPresent } from '../model/trips';
import { selectTraceSmartFilterSelectedInterval } from '../state/traceSmartFilter';
import { traceResource } from '../state/tracks';
import { TraceDetailsFilterHeader } from './TraceDetailsFilterHeader';
import { TraceLargeDataDialog } from './TraceLargeDataDialog';
import { TrackMarkers } from './TrackMarkers';
import { useOnObjectMove } from './useOnObjectMove';
import { useTrack } from './useTrack';

interface TraceMapProps {
  isOutdated: boolean;
  objectId: string;
  points: readonly TrackRecord[];
}

function TraceMap({ isOutdated, objectId, points }: TraceMapProps) {
  const { formatDateTime } = useIntl();
  const line = getLine(points);
  const toEnd = (point: TrackRecord | undefined) => ({
    description: formatDateTime(point?.gpsTime, false, ''),
    position: point?.position,
  });
  if (line.length === 0) return <NoPositionIndicator />;
  return (
    <>
      <DetailMapConnected fitToPositions={line} isOutdated={isOutdated}>
        <TrackMarkers
          EndIcon={StopIcon}
          end={toEnd(points.findLast(hasValidPosition))}
          start={toEnd(points.find(hasValidPosition))}
          testId="trace-marker"
        />
        <DetailMapTraceConnected objectId={objectId} trackPositions={line} />
      </DetailMapConnected>
      <DetailMapControls />
    </>
  );
}

function Trace({ interval, objectId }: { interval: Interval; objectId: string }) {
  const request = getTraceRequest(objectId, interval);
  const { data, send, status } = useTrack(traceResource, objectId, request);
  const [storedData] = useState(data);

  const [proceed, setProceed] = useState<boolean>();
  const isWithheld = isLargeTrace(data) && !proceed;
  const isAsking = isWithheld && proceed === undefined;
  const isShown = status === 'loaded' && !isWithheld;

  useOnObjectMove(objectId, () => {
    if (status !== 'loading' && !isWithheld && includesPresent(interval)) send();
  });

  return (
    <>
      <View style={styles.map}>
        {isShown ? (
          <TraceMap isOutdated={data === storedData} objectId={objectId} points={data} />
        ) : (
          <MapPlaceholder onRetry={send} status={isAsking ? 'loading' : status} />
        )}
      </View>
      {isAsking && <TraceLargeDataDialog onClose={setProceed} />}
    </>
  );
}

export function ObjectDetailsTabTraces({ objectId }: { objectId: string }) {
  const interval = useSelector(selectTraceSmartFilterSelectedInterval);
  return (
    <StyledTabContent testId="object-details-tab-traces">
      <TraceDetailsFilterHeader />
      <Trace
        interval={interval}
        // A reload keeps the zoom and the answer about a large trace; another period does not.
        key={`${objectId} ${intervalToString(interval)}`}
        objectId={objectId}
      />
    </StyledTabContent>
  );
}

const styles = StyleSheet.create({ map: { flex: 1 } });
