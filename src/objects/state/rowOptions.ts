import { createStructuredSelector } from 'reselect';
import {
  selectHasViewObjectEventsControlFlag,
  selectHasViewOrderControlFlag,
  selectHasViewTpmsDataControlFlag,
} from '@/account/state/permissions';
import { selectObjectSmartFilterListAppearances } from './objectSmartFilter';
import { selectObjectTextOptions } from './objectTextOptions';

/** What all rows have in common, in one record: rows are many, and each asks again at every change. */
export const selectRowOptions = createStructuredSelector({
  appearances: selectObjectSmartFilterListAppearances,
  hasEvents: selectHasViewObjectEventsControlFlag,
  hasOrders: selectHasViewOrderControlFlag,
  hasTpms: selectHasViewTpmsDataControlFlag,
  textOptions: selectObjectTextOptions,
});
export type RowOptions = ReturnType<typeof selectRowOptions>;
