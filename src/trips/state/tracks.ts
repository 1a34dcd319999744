import { createPermission } from '@/account/state/permissions';
import { selectTrackingDataHidden } from '@/account/state/settings';
import type { State } from '@/core/types';
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { trackPropType } from '@/vocabulary/tracks';
import { isLargeTrace } from '../model/tracks';

const unlessHidden =
  (permission: ReturnType<typeof createPermission>) =>
  (state: State): boolean | undefined =>
    selectTrackingDataHidden(state) ? false : permission(state);

const common = {
  shape: 'list',
  schema: trackPropType,
  route: ROUTES.TRACKS,
  parameterized: true,
  unconditional: true,
  cache: true,
} as const;

/** The points of one trip. */
export const tracksResource = defineResource({
  ...common,
  name: 'tracks',
  permission: unlessHidden(createPermission('trips', 'viewTripRelatedData')),
});

/** The points of one object over a period. */
export const traceResource = defineResource({
  ...common,
  name: 'trace',
  permission: unlessHidden(createPermission('track')),
  // Writing megabytes with every new position would stall the map.
  isCacheable: ({ data }) => !isLargeTrace(data),
});
