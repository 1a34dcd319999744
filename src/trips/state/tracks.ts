import { selectTrackingDataHidden } from '@/account/state/settings';
import type { State } from '@/core/types';
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { trackPropType } from '@/vocabulary/tracks';
import { isLargeTrace } from '../model/tracks';

const common = {
  shape: 'list',
  schema: trackPropType,
  route: ROUTES.TRACKS,
  parameterized: true,
  unconditional: true,
  permission: (state: State) => !selectTrackingDataHidden(state),
  cache: true,
} as const;

/** The points of one trip. */
export const tracksResource = defineResource({ ...common, name: 'tracks' });

/** The points of one object over a period. */
export const traceResource = defineResource({
  ...common,
  name: 'trace',
  // Writing megabytes with every new position would stall the map.
  isCacheable: ({ data }) => !isLargeTrace(data),
});
