import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getRequestKey } from '@/core/resource/actions';
import { useIntl } from '@/intl/model/useIntl';
import { DetailMapConnected } from '@/map/widgets/DetailMapConnected';
import { DetailMapControls } from '@/map/widgets/DetailMapControls';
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
import { TrackPlaceholder } from './TrackPlaceholder';
import { useOnObjectMove } from './useOnObjectMove';
import { useTrack } from './useTrack';

function TraceMap({ objectId, points }: { objectId: string; points: readonly TrackRecord[] }) {
  const { formatDateTime } = useIntl();
  const line = getLine(points);
  const toEnd = (point: TrackRecord | undefined) => ({
    description: formatDateTime(point?.gpsTime, false, ''),
    position: point?.position,
  });
  if (line.length === 0) return <NoPositionIndicator />;
  return (
    <>
      <DetailMapConnected fitToPositions={line}>
        <TrackMarkers
          EndIcon={StopIcon}
          end={toEnd(points.findLast(hasValidPosition))}
          recordId={objectId}
          start={toEnd(points.find(hasValidPosition))}
          testId="trace-marker"
        />
        <DetailMapTraceConnected objectId={objectId} trackPositions={line} />
      </DetailMapConnected>
      <DetailMapControls />
    </>
  );
}

export function ObjectDetailsTabTraces({ objectId }: { objectId: string }) {
  const interval = useSelector(selectTraceSmartFilterSelectedInterval);
  const request = getTraceRequest(objectId, interval);
  const requestKey = getRequestKey(request);
  const { data, send, status } = useTrack(traceResource, objectId, request);

  // The answer holds for this period, including its reloads, for as long as the tab is open.
  const [answer, setAnswer] = useState<{ proceed: boolean; requestKey: string }>();
  const isAnswered = answer?.requestKey === requestKey;
  const isWithheld = isLargeTrace(data) && !(isAnswered && answer.proceed);
  const isAsking = isWithheld && !isAnswered;
  const isShown = status === 'loaded' && !isWithheld;

  useOnObjectMove(objectId, () => {
    if (status !== 'loading' && !isWithheld && includesPresent(interval)) send();
  });

  return (
    <StyledTabContent testId="object-details-tab-traces">
      <TraceDetailsFilterHeader />
      <View style={styles.map}>
        {isShown ? (
          <TraceMap key={requestKey} objectId={objectId} points={data} />
        ) : (
          <TrackPlaceholder onRetry={send} status={isAsking ? 'loading' : status} />
        )}
      </View>
      {isAsking && (
        <TraceLargeDataDialog onAnswer={(proceed) => setAnswer({ proceed, requestKey })} />
      )}
    </StyledTabContent>
  );
}

const styles = StyleSheet.create({ map: { flex: 1 } });
