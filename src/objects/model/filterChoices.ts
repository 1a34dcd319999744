import type { ValueOf } from '@/core/types';

/** The toggles of the object filter. `filterObjects.ts` defines what each one matches. */
export const OBJECT_SMART_FILTER_TYPES = {
  VEHICLE_STATUS_DRIVING: 'vehicleStatusDriving',
  VEHICLE_STATUS_STANDSTILL_IGN_ON: 'vehicleStatusStandstillIgnitionOn',
  VEHICLE_STATUS_STANDSTILL_IGN_OFF: 'vehicleStatusStandstillIgnitionOff',
  VEHICLE_STATUS_INACTIVE: 'vehicleStatusInactive',
  VEHICLE_AVAILABILITY_AVAILABLE: 'vehicleAvailabilityAvailable',
  VEHICLE_AVAILABILITY_BUSY: 'vehicleAvailabilityBusy',
  VEHICLE_AVAILABILITY_NOT_AVAILABLE: 'vehicleAvailabilityNotAvailable',
  VEHICLE_COUPLING_COUPLED: 'vehicleCouplingCoupled',
  VEHICLE_COUPLING_DECOUPLED: 'vehicleCouplingDecoupled',
  VEHICLE_TRIP_MODE_BUSINESS: 'vehicleTripModeBusiness',
  VEHICLE_TRIP_MODE_COMMUTE: 'vehicleTripModeCommute',
  VEHICLE_TRIP_MODE_PRIVATE: 'vehicleTripModePrivate',
  ASSET_STATUS_MOVING: 'assetStatusMoving',
  ASSET_STATUS_STANDSTILL: 'assetStatusStandstill',
  ASSET_TYPE_EQUIPMENT: 'assetTypeEquipment',
  ASSET_TYPE_MACHINERY: 'assetTypeMachinery',
  ASSET_TYPE_TRAILER: 'assetTypeTrailer',
  ASSET_COUPLING_COUPLED: 'assetCouplingCoupled',
  ASSET_COUPLING_DECOUPLED: 'assetCouplingDecoupled',
} as const;
export type ObjectFilterType = ValueOf<typeof OBJECT_SMART_FILTER_TYPES>;

/** The sort criteria, in default priority order. Each later one breaks ties. */
export const OBJECT_SMART_FILTER_SORTINGS = {
  OBJECT_LABEL: 'label',
  OBJECT_LICENSE_PLATE: 'licensePlate',
  OBJECT_STATUS: 'status',
  OBJECT_AVAILABILITY: 'availability',
  OBJECT_ETA: 'eta',
  OBJECT_EVENTS: 'events',
  OBJECT_TPMS: 'tpms',
} as const;

export const OBJECT_SMART_FILTER_SORTINGS_DEFAULT_ORDER: readonly string[] = Object.values(
  OBJECT_SMART_FILTER_SORTINGS,
);

/** The optional row content besides name and location. */
export const OBJECT_SMART_FILTER_LIST_APPEARANCES = {
  SHOW_ACTIVE_COUPLINGS: 'showActiveCouplings',
  SHOW_DESTINATION: 'showDestination',
  SHOW_DRIVER: 'showDriver',
  SHOW_LICENSE_PLATE: 'showLicensePlate',
  SHOW_OBJECT_EVENTS: 'showObjectEvents',
  SHOW_TPMS: 'showTpms',
} as const;
export type ListAppearance = ValueOf<typeof OBJECT_SMART_FILTER_LIST_APPEARANCES>;
export type ListAppearances = Readonly<Record<ListAppearance, boolean>>;

export const OBJECT_SMART_FILTER_LIST_APPEARANCES_DEFAULTS: ListAppearances = {
  showActiveCouplings: true,
  showDestination: false,
  showDriver: false,
  showLicensePlate: false,
  showObjectEvents: true,
  showTpms: true,
};

/** The sections of the filter screen. The address section appears on the map only. */
export const OBJECT_SMART_FILTER_SECTIONS = {
  VEHICLES_SECTION: 'vehiclesSection',
  ASSETS_SECTION: 'assetsSection',
  ADDRESSES_SECTION: 'addressesSection',
} as const;
export type ObjectFilterSection = ValueOf<typeof OBJECT_SMART_FILTER_SECTIONS>;

export const OBJECT_SMART_FILTER_TABS = { FILTER_TAB: 'filter', OPTIONS_TAB: 'options' } as const;
type ObjectFilterTab = ValueOf<typeof OBJECT_SMART_FILTER_TABS>;

/** One module's filter selections, including the UI state of the filter screen. */
export interface ObjectFilterChoices {
  readonly assetGroupSearchTerm: string;
  readonly filters: Readonly<Partial<Record<ObjectFilterType, boolean>>>;
  /** Whether the filter screen is open. */
  readonly listAppearances: Partial<ListAppearances>;
  /** Sorted. May include the ids of the two pseudo groups for ungrouped objects. */
  readonly objectGroupIds: readonly string[];
  /** Whether the group list is open. */
  readonly objectGroupsIsVisible: boolean;
  /** The section whose groups the group list shows. */
  readonly section: ObjectFilterSection;
  readonly selectedSorting: readonly string[];
  readonly selectedTabId: ObjectFilterTab;
  readonly showAssets: boolean;
  readonly showVehicles: boolean;
  readonly vehicleGroupSearchTerm: string;
}

export const INITIAL_STATE_BY_MODULE: ObjectFilterChoices = {
  assetGroupSearchTerm: '',
  filters: {},
  listAppearances: OBJECT_SMART_FILTER_LIST_APPEARANCES_DEFAULTS,
  objectGroupIds: [],
  objectGroupsIsVisible: false,
  section: OBJECT_SMART_FILTER_SECTIONS.VEHICLES_SECTION,
  selectedSorting: OBJECT_SMART_FILTER_SORTINGS_DEFAULT_ORDER,
  selectedTabId: OBJECT_SMART_FILTER_TABS.FILTER_TAB,
  showAssets: true,
  showVehicles: true,
  vehicleGroupSearchTerm: '',
};
