import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { useLoadedComponent } from '@/navigation/widgets/useLoadedComponent';
import { requestObjectDetailsByObjectId } from '@/objects/state/objectDetails';
import { ObjectHeaderConnected } from '@/objects/widgets/ObjectHeaderConnected';
import { LoadingScreen } from '@/ui/base/LoadingScreen';
import { selectSelectedObject } from '../../state/mapSelection';
import { BottomSheet } from '../sheet/BottomSheet';
import { ObjectCompactViewConnected } from './ObjectCompactViewConnected';

const loadDetails = async () => ({
  default: (await import('@/objectDetails/widgets/ObjectDetailsConnected')).ObjectDetailsConnected,
});

function ObjectOverlay({ objectId }: { objectId: string }) {
  const dispatch = useDispatch();
  const Details = useLoadedComponent(loadDetails);
  useEffect(() => {
    dispatch(requestObjectDetailsByObjectId(objectId));
  }, [dispatch, objectId]);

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
