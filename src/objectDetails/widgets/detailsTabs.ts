/*
 * Defines the tabs of the object details as data: for each one an icon, a label, a page and a test
 * for whether it is offered. A caller is expected to filter the list with isOffered, passing the
 * state and the record, and to render Page with the object's id. Account permissions come from the
 * state and per-object permissions from the record, and several tabs combine the two. The array's
 * order is the order on screen.
 */
import type { ComponentType } from 'react';
import {
  hasObjectViewTpmsDataControlFlag,
  hasObjectViewTrackControlFlag,
} from '@/account/model/recordPermissions';
import {
  selectHasTrackControlFlag,
  selectHasViewDriversControlFlag,
  selectHasViewObjectEventsControlFlag,
  selectHasViewOrderControlFlag,
  selectHasViewTpmsDataControlFlag,
  selectHasViewTripsControlFlag,
} from '@/account/state/permissions';
import type { State } from '@/core/types';
import { ObjectDetailsTabDriverConnected } from '@/drivers/widgets/ObjectDetailsTabDriverConnected';
import { createSelectObjectEventsCountByObjectId } from '@/notifications/state/objectEventsCount';
import { ObjectDetailsTabNotifications } from '@/notifications/widgets/ObjectDetailsTabNotifications';
import type { EnrichedObject } from '@/objects/model/enrichedObject';
import { isAsset } from '@/objects/model/objectClasses';
import type { ObjectDetailsTab } from '@/objects/model/objectDetailsTabs';
import { createSelectObjectTireIssueCountByObjectId } from '@/objects/state/coupledObjects';
import { ObjectDetailsTabOrders } from '@/orders/widgets/ObjectDetailsTabOrders';
import { ObjectDetailsTabTraces } from '@/trips/widgets/ObjectDetailsTabTraces';
import { ObjectDetailsTabTrips } from '@/trips/widgets/ObjectDetailsTabTrips';
import { DriversIcon } from '@/ui/icons/DriversIcon';
import { ExcessiveCorneringIcon } from '@/ui/icons/ExcessiveCorneringIcon';
import { NotificationIcon } from '@/ui/icons/NotificationIcon';
import { OrdersIcon } from '@/ui/icons/OrdersIcon';
import { TpmsIcon } from '@/ui/icons/TpmsIcon';
import { TripIcon } from '@/ui/icons/TripIcon';
import { VehicleIcon } from '@/ui/icons/VehicleIcon';
import { getTabIcon, type TabIconProps } from '@/ui/layout/getTabIcon';
import { ObjectDetailsTabDetail } from './ObjectDetailsTabDetail';
import { ObjectDetailsTabTpmsConnected } from './tpms/ObjectDetailsTabTpmsConnected';

/**
 * The contract between the list below and whatever draws the tab bar. A new tab needs an id that
 * ObjectDetailsTab allows and a Page that works from the object's id alone.
 */
export interface DetailsTab {
  /**
   * A factory, so the selector is made for one object and can then be used with useSelector. It
   * yields a count; tabs that leave it out have no badge.
   */
  readonly createSelectBadge?: (objectId: string) => (state: State) => number;
  readonly Icon: ComponentType<TabIconProps>;
  readonly id: ObjectDetailsTab;
  /** `object` is undefined until the record has loaded. */
  readonly isOffered: (state: State, object: EnrichedObject | undefined) => boolean;
  /** The translation key of the button's accessible name. */
  readonly label: string;
  /** Remounted for each object. */
  readonly Page: ComponentType<{ objectId: string }>;
  /**
   * Written out separately and not derived from the id: the tab with id driver has a test id
   * ending in drivers, so changing one leaves the other as it is.
   */
  readonly testId: string;
}

/**
 * Exported on its own as well as being the first entry of the list, so both refer to the same
 * object and can be compared by identity.
 */
export const DEFAULT_TAB: DetailsTab = {
  id: 'details',
  Icon: getTabIcon(VehicleIcon),
  // Does not look at the state or the record, so at least one tab is offered even before the
  // record has loaded or when the account lacks every permission.
  isOffered: () => true,
  label: 'mdx_details',
  Page: ObjectDetailsTabDetail,
  testId: 'styled-icon-tab-details',
};

/** In display order. */
export const DETAILS_TABS: readonly DetailsTab[] = [
  DEFAULT_TAB,
  {
    id: 'driver',
    Icon: getTabIcon(DriversIcon),
    // The asset test comes first, so for an asset the answer is no whatever the account may view.
    isOffered: (state, object) => !isAsset(object) && selectHasViewDriversControlFlag(state),
    label: 'cvl_driver',
    Page: ObjectDetailsTabDriverConnected,
    testId: 'styled-icon-tab-drivers',
  },
  {
    id: 'orders',
    Icon: getTabIcon(OrdersIcon),
    // Orders follow the driver tab's rule: not for assets, and for other objects only with the
    // account's permission.
    isOffered: (state, object) => !isAsset(object) && selectHasViewOrderControlFlag(state),
    label: 'cvl_orders',
    Page: ObjectDetailsTabOrders,
    testId: 'styled-icon-tab-orders',
  },
  {
    id: 'notifications',
    createSelectBadge: createSelectObjectEventsCountByObjectId,
    Icon: getTabIcon(NotificationIcon),
    isOffered: selectHasViewObjectEventsControlFlag,
    label: 'mdx_notifications',
    Page: ObjectDetailsTabNotifications,
    testId: 'styled-icon-tab-notifications',
  },
  {
    id: 'trips',
    Icon: getTabIcon(TripIcon),
    // The same account flag also governs the trip mode row in the position card, so both disappear
    // together when it is withdrawn.
    isOffered: (state, object) => !isAsset(object) && selectHasViewTripsControlFlag(state),
    label: 'mdx_trips',
    Page: ObjectDetailsTabTrips,
    testId: 'styled-icon-tab-trips',
  },
  {
    id: 'traces',
    Icon: getTabIcon(ExcessiveCorneringIcon),
    // Assets are not excluded here. The account flag and the record's own flag must both be set,
    // so two objects in one account can differ in whether they have this tab.
    isOffered: (state, object) =>
      selectHasTrackControlFlag(state) && hasObjectViewTrackControlFlag(object),
    label: 'app_trace',
    Page: ObjectDetailsTabTraces,
    testId: 'styled-icon-tab-traces',
  },
  {
    id: 'tpms',
    createSelectBadge: createSelectObjectTireIssueCountByObjectId,
    Icon: getTabIcon(TpmsIcon),
    // Decided like the traces tab, from account and record together. The record is that of the
    // opened object, not of anything coupled with it.
    isOffered: (state, object) =>
      selectHasViewTpmsDataControlFlag(state) && hasObjectViewTpmsDataControlFlag(object),
    label: 'cvl_tpms',
    Page: ObjectDetailsTabTpmsConnected,
    testId: 'styled-icon-tab-tpms',
  },
];
