import type { MapLocation } from '@/addresses/model/locations';
import { createModuleState } from '@/core/createModuleState';
import type { State } from '@/core/types';

export type LookupStatus = 'done' | 'failed' | 'pending';

interface LookupData {
  readonly locations: readonly MapLocation[];
  readonly status: LookupStatus;
}

/** A slice for the results of the latest geocoding request. A new request discards them. */
export function createLookup(name: string) {
  const { createAction, createSelect, slice } = createModuleState<LookupData>({
    name,
    initialData: { locations: [], status: 'done' },
  });
  const selectLocations = createSelect('locations');

  return {
    slice,
    request: createAction(
      'REQUEST',
      (searchTerm: string) => ({ searchTerm }),
      () => ({ locations: slice.initialState.data.locations, status: 'pending' }),
    ),
    receive: createAction(
      'RECEIVE',
      (locations: readonly MapLocation[]) => ({ locations }),
      (_, { locations }) => ({
        locations: [...new Map(locations.map((item) => [item.locationId, item])).values()],
        status: 'done',
      }),
    ),
    fail: createAction(
      'FAIL',
      () => ({}),
      () => ({ status: 'failed' }),
    ),
    selectLocations,
    selectStatus: createSelect('status'),
    createSelectById: (id: string | undefined) => (state: State) =>
      selectLocations(state).find(({ locationId }) => locationId === id),
  };
}

export type Lookup = ReturnType<typeof createLookup>;
