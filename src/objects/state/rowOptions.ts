import { createStructuredSelector } from 'reselect';
import {
  selectHasViewObjectEventsControlFlag,
  selectHasViewOrderControlFlag,
  selectHasViewTpmsDataControlFlag,
} from '@/account/state/permissions';
import { selectObjectSmartFilterListAppearances } from './objectSmartFilter';
import { selectObjectTextOptions } from './objectTextOptions';

/** Bundles the state shared by all rows, so that each row needs only one subscription for it. */
export const selectRowOptions = createStructuredSelector({
  appearances: selectObjectSmartFilterListAppearances,
  hasEvents: selectHasViewObjectEventsControlFlag,
  hasOrders: selectHasViewOrderControlFlag,
  hasTpms: selectHasViewTpmsDataControlFlag,
  textOptions: selectObjectTextOptions,
});
export type RowOptions = ReturnType<typeof selectRowOptions>;
