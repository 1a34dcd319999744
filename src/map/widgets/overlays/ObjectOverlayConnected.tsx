import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { useLoadedComponent } from '@/navigation/widgets/useLoadedComponent';
import { selectObjectsData } from '@/objects/state/enrichedObjects';
import { requestObjectDetailsByObjectId } from '@/objects/state/objectDetails';
import { ObjectHeaderConnected } from '@/objects/widgets/ObjectHeaderConnected';
import { LoadingScreen } from '@/ui/base/LoadingScreen';
import { selectMapModuleSelectedObjectId } from '../../state/mapModule';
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

/** A restored selection can name an object that has not loaded yet, or no longer exists. */
const selectKnownObjectId = (state: State) =>
  selectObjectsData(state)[selectMapModuleSelectedObjectId(state)]?.objectId;

export function ObjectOverlayConnected() {
  const objectId = useSelector(selectKnownObjectId);
  return objectId ? <ObjectOverlay objectId={objectId} /> : null;
}
