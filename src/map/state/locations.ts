import { createLookup } from './createLookup';

/** The places that match the map's search term, best match first. */
export const locationsLookup = createLookup('locations');

export const {
  createSelectById: createSelectLocationByLocationId,
  request: requestLocations,
  selectLocations,
  selectStatus: selectLocationsStatus,
  slice: locationsSlice,
} = locationsLookup;
