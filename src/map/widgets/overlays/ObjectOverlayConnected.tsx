import { useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { useLoadedComponent } from '@/navigation/widgets/useLoadedComponent';
import { objectDetailsResource } from '@/objects/state/objectDetails';
import { ObjectHeaderConnected } from '@/objects/widgets/ObjectHeaderConnected';
import { useObjectRequests } from '@/objects/widgets/useObjectRequests';
import { LoadingScreen } from '@/ui/base/LoadingScreen';
import { selectSelectedObject } from '../../state/mapSelection';
import { BottomSheet } from '../sheet/BottomSheet';
import { ObjectCompactViewConnected } from './ObjectCompactViewConnected';

const RESOURCES = [objectDetailsResource];

const loadDetails = async () => ({
  default: (await import('@/objectDetails/widgets/ObjectDetailsConnected')).ObjectDetailsConnected,
});

function ObjectOverlay({ objectId }: { objectId: string }) {
  const Details = useLoadedComponent(loadDetails);
  useObjectRequests([objectId], RESOURCES);
  return (
    <BottomSheet
      compactView={<ObjectCompactViewConnected objectId={objectId} />}
      fullView={Details ? <Details objectId={objectId} /> : <LoadingScreen />}
      renderHeader={(props) => <ObjectHeaderConnected {...props} objectId={objectId} />}
      selectionId={objectId}
      testId="object-overlay"
    />
  );
}

export function ObjectOverlayConnected() {
  const objectId = useSelector((state: State) => selectSelectedObject(state)?.objectId);
  return objectId ? <ObjectOverlay objectId={objectId} /> : null;
}
