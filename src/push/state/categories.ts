/*
 * Narrows the table of categories to what the user's permissions allow.
 */
import { createSelector } from 'reselect';
import {
  selectHasAreasControlFlag,
  selectHasAssetsControlFlag,
  selectHasDeviceHeartbeatConfigurationEnabledControlFlag,
  selectHasMessagesControlFlag,
  selectHasViewOrderControlFlag,
  selectHasViewTpmsDataControlFlag,
  selectRdtEnabled,
} from '@/account/state/permissions';
import { CATEGORIES, type Category } from '../model/topics';

/** The categories that the user has permission for, each with its permitted topics. */
export const selectCategories = createSelector(
  [
    selectHasAreasControlFlag,
    selectHasAssetsControlFlag,
    selectHasMessagesControlFlag,
    selectHasViewOrderControlFlag,
    selectRdtEnabled,
    selectHasViewTpmsDataControlFlag,
    selectHasDeviceHeartbeatConfigurationEnabledControlFlag,
  ],
  (areas, assets, messages, orders, rdt, tpms, hasHeartbeat): readonly Category[] => {
    // The arguments arrive in the order of the selectors above, so both lists must change
    // together. `general` needs no permission.
    const isAllowed = { areas, assets, general: true, messages, orders, rdt, tpms };
    // Makes copies, leaving the shared table as it is. Without the heartbeat permission, `general`
    // keeps only `CRASH_DETECTION` and `POWER_DISCONNECTED`.
    return CATEGORIES.filter(({ id }) => isAllowed[id]).map((category) => ({
      ...category,
      topics: category.topics.filter(({ needsHeartbeat }) => hasHeartbeat || !needsHeartbeat),
    }));
  },
);
