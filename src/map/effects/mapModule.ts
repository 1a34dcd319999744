import { call, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { selectHasMapFindLocationControlFlag } from '@/account/state/permissions';
import { geocode } from '@/addresses/model/geocoding';
import { logger } from '@/core/logger';
import { getEscapedSearchTerm } from '@/core/search';
import { getPositionString } from '@/vocabulary/positions';
import type { Lookup } from '../state/createLookup';
import { locationsLookup, requestLocations } from '../state/locations';
import { changeMapModuleSearchTerm, changeMapModuleSelectedPosition } from '../state/mapModule';
import { pointOnMapLookup, requestPointOnMap } from '../state/pointOnMap';

function* lookUp({ fail, receive }: Lookup, { searchTerm }: { searchTerm: string }) {
  const text = getEscapedSearchTerm(searchTerm);
  if (!text || !(yield* select(selectHasMapFindLocationControlFlag))) {
    yield* put(receive([]));
    return;
  }
  const controller = new AbortController();
  try {
    yield* put(receive(yield* call(geocode, text, controller.signal)));
  } catch (error) {
    logger.warn('Map: The location search failed', error);
    yield* put(fail());
  } finally {
    controller.abort();
  }
}

export function* mapModuleSaga() {
  for (const lookup of [locationsLookup, pointOnMapLookup]) {
    yield* takeLatest(lookup.request.match, (action) => lookUp(lookup, action));
  }
  yield* takeEvery(changeMapModuleSearchTerm.match, function* ({ searchTerm }) {
    yield* put(requestLocations(searchTerm));
  });
  yield* takeEvery(changeMapModuleSelectedPosition.match, function* ({ value }) {
    yield* put(requestPointOnMap(getPositionString(value)));
  });
}
