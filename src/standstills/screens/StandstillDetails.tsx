import { useState } from 'react';
import { useSelector } from 'react-redux';
import { MapPlaceholder } from '@/map/widgets/MapPlaceholder';
import { MapWithDetails } from '@/map/widgets/MapWithDetails';
import type { ScreenProps } from '@/navigation/model/params';
import { useRequest } from '@/sync/widgets/useRequest';
import { StyledSafeAreaView } from '@/ui/base/StyledSafeAreaView';
import { createSelectStandstillByStandstillId, standstillsResource } from '../state/standstills';
import { createSelectStandstillsRequest } from '../state/standstillsList';
import { StandstillCard } from '../widgets/StandstillCard';
import { StandstillHeaderConnected } from '../widgets/StandstillHeaderConnected';
import { StandstillMarker } from '../widgets/StandstillMarker';

export default function StandstillDetails({
  addressId,
  standstillId,
}: ScreenProps<'standstillDetails'>) {
  const standstill = useSelector(createSelectStandstillByStandstillId(standstillId));
  // Another tab may have replaced the list that the standstill was opened from. The filter's period
  // can move on at midnight, and would then no longer include the standstill.
  const [request] = useState(useSelector(createSelectStandstillsRequest(addressId)));
  const { send, status } = useRequest(standstillsResource, request, { reuse: true });
  return (
    <StyledSafeAreaView>
      <StandstillHeaderConnected standstillId={standstillId} />
      {standstill || status === 'loaded' ? (
        <MapWithDetails
          details={<StandstillCard standstill={standstill ?? {}} />}
          fitToPositions={[standstill?.position]}
          key={standstillId}
        >
          {standstill && <StandstillMarker standstill={standstill} />}
        </MapWithDetails>
      ) : (
        <MapPlaceholder onRetry={send} status={status} />
      )}
    </StyledSafeAreaView>
  );
}
