import { useSelector } from 'react-redux';
import { hasObjectViewTrackControlFlag } from '@/account/model/recordPermissions';
import { selectTrackingDataHidden } from '@/account/state/settings';
import type { RequestOptions } from '@/core/resource/actions';
import type { State } from '@/core/types';
import { selectObjectsData } from '@/objects/state/enrichedObjects';
import { useRequest } from '@/sync/widgets/useRequest';
import type { tracksResource } from '../state/tracks';

/** Like `useRequest`, but a track that is not requested or may not be shown is simply empty. */
export function useTrack(
  resource: typeof tracksResource,
  objectId: string,
  request: RequestOptions | undefined,
) {
  const isAllowed = useSelector(
    (state: State) =>
      hasObjectViewTrackControlFlag(selectObjectsData(state)[objectId]) &&
      !selectTrackingDataHidden(state),
  );
  const result = useRequest(resource, isAllowed ? request : undefined);
  return isAllowed && request ? result : { ...result, status: 'loaded' as const };
}
