import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import type { Dispatch } from 'redux';
import { requestChassisByObjectId } from '@/objects/state/chassis';
import { requestTiresByObjectId } from '@/objects/state/tires';

function requestTpmsData(dispatch: Dispatch, objectIds: readonly string[]): void {
  for (const objectId of objectIds.filter(Boolean)) {
    dispatch(requestChassisByObjectId(objectId));
    dispatch(requestTiresByObjectId(objectId));
  }
}

/** Requests the objects' chassis and tyres. Returns a function that does so again. */
export function useTpmsRequests(objectIds: readonly string[]): () => void {
  const dispatch = useDispatch();
  useEffect(() => requestTpmsData(dispatch, objectIds), [dispatch, objectIds]);
  return () => requestTpmsData(dispatch, objectIds);
}
