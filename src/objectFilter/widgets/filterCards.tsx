/*
 * Describes the filter cards as data, which FiltersTabConnected lists and FilterCardConnected
 * renders. A card names its toggles, an optional condition for being offered and an optional
 * resource that its counts have to wait for. Vehicles and assets have separate lists with separate
 * filter types, even where headline and icons are the same. The small icon components here adapt
 * icons whose look depends on the theme or on a status.
 */
import type { ComponentType } from 'react';
import {
  selectHasViewOrderControlFlag,
  selectHasViewTripsControlFlag,
} from '@/account/state/permissions';
import type { State } from '@/core/types';
import {
  type ObjectFilterType,
  OBJECT_SMART_FILTER_TYPES as TYPES,
} from '@/objects/model/filterChoices';
import { activeCouplingsResource } from '@/objects/state/activeCouplings';
import { objectAvailabilitiesResource } from '@/objects/state/objectAvailabilities';
import { ObjectAvailabilityStatusIcon } from '@/objects/widgets/ObjectAvailabilityStatusIcon';
import type { Resource } from '@/server/state/defineResource';
import { useTheme } from '@/theme/ThemeContext';
import { BusinessTripIcon } from '@/ui/icons/BusinessTripIcon';
import { CommuteTripIcon } from '@/ui/icons/CommuteTripIcon';
import { CoupledIcon } from '@/ui/icons/CoupledIcon';
import { DecoupledIcon } from '@/ui/icons/DecoupledIcon';
import { DrivingDirectionIcon } from '@/ui/icons/DrivingDirectionIcon';
import type { IconProps } from '@/ui/icons/Icon';
import { ParkingIcon } from '@/ui/icons/ParkingIcon';
import { PrivateTripIcon } from '@/ui/icons/PrivateTripIcon';
import { SleepingLettersIcon } from '@/ui/icons/SleepingLettersIcon';
import { ObjectAvailabilityStatus } from '@/vocabulary/objectAvailability';
import { selectAreAssetsAvailable } from '../state/objectSmartFilterSections';

interface FilterChoice {
  /**
   * Identifies the toggle in the stored filters and in the counts, so two choices with the same
   * type would switch together and show the same number.
   */
  readonly type: ObjectFilterType;
  /** A translation key. */
  readonly text: string;
  /**
   * A component and not an element, because the card supplies size and fill from the theme.
   * Without it the button gets no icon box, as with the asset types.
   */
  readonly Icon?: ComponentType<IconProps>;
}

/** A set of related toggles. An object passes if it matches any toggle that is on. */
export interface FilterCard {
  /** A translation key. */
  readonly headline: string;
  /**
   * The buttons appear in this order.
   */
  readonly choices: readonly FilterChoice[];
  /**
   * Leaving it out means that the card is offered. It runs inside useSelector, so it must be a
   * pure function of the state.
   */
  readonly selectIsOffered?: (state: State) => boolean;
  /** What the toggles test, besides the objects themselves. */
  readonly resource?: Pick<Resource, 'select' | 'selectIsReadable'>;
}

/**
 * The fill comes after the spread so that it replaces the one passed by the card. The other way
 * round, this icon would look the same as the one for ignition off. Being a component, it may call
 * the theme hook.
 */
const IgnitionOnIcon = (props: IconProps) => (
  <ParkingIcon {...props} fill={useTheme().parkingIconActiveFill} />
);

/**
 * Binds a status to a component without props, so the size and fill from the card have no effect
 * on it. Call it at module level, as below: a call during render would create a new component type
 * each time, and React would remount the icon.
 */
const createAvailabilityIcon = (status: ObjectAvailabilityStatus) => () => (
  <ObjectAvailabilityStatusIcon objectAvailabilityStatus={status} />
);

/**
 * Builds the coupling card for both lists, which differ only in their filter types. The resource
 * makes the counts wait until the couplings are loaded. No condition is set here, so a caller that
 * needs one adds it to the result.
 */
const createCouplingCard = (coupled: ObjectFilterType, decoupled: ObjectFilterType) => ({
  headline: 'cvl_coupling',
  resource: activeCouplingsResource,
  choices: [
    { type: coupled, text: 'cvl_vehicle_coupled', Icon: CoupledIcon },
    { type: decoupled, text: 'cvl_vehicle_decoupled', Icon: DecoupledIcon },
  ],
});

/**
 * The cards appear in this order. Status has no condition, availability needs the order permission
 * and trip mode the trips permission. Coupling is offered only if there is at least one asset, and
 * its condition is added by spreading the shared card.
 */
export const VEHICLE_CARDS: readonly FilterCard[] = [
  {
    headline: 'cvl_status',
    choices: [
      {
        type: TYPES.VEHICLE_STATUS_DRIVING,
        text: 'cvl_vehicle_status_driving',
        Icon: DrivingDirectionIcon,
      },
      {
        type: TYPES.VEHICLE_STATUS_STANDSTILL_IGN_ON,
        text: 'cvl_vehicle_status_standstill_ign_on',
        Icon: IgnitionOnIcon,
      },
      {
        type: TYPES.VEHICLE_STATUS_STANDSTILL_IGN_OFF,
        text: 'cvl_vehicle_status_standstill_ign_off',
        Icon: ParkingIcon,
      },
      {
        type: TYPES.VEHICLE_STATUS_INACTIVE,
        text: 'cvl_vehicle_status_inactive',
        Icon: SleepingLettersIcon,
      },
    ],
  },
  {
    headline: 'cvl_availability',
    resource: objectAvailabilitiesResource,
    selectIsOffered: selectHasViewOrderControlFlag,
    choices: [
      {
        type: TYPES.VEHICLE_AVAILABILITY_AVAILABLE,
        text: 'cvl_status_available',
        Icon: createAvailabilityIcon(ObjectAvailabilityStatus.AVAILABLE),
      },
      {
        type: TYPES.VEHICLE_AVAILABILITY_BUSY,
        text: 'cvl_status_busy',
        Icon: createAvailabilityIcon(ObjectAvailabilityStatus.BUSY),
      },
      {
        type: TYPES.VEHICLE_AVAILABILITY_NOT_AVAILABLE,
        text: 'cvl_status_not_available',
        Icon: createAvailabilityIcon(ObjectAvailabilityStatus.NOT_AVAILABLE),
      },
    ],
  },
  {
    ...createCouplingCard(TYPES.VEHICLE_COUPLING_COUPLED, TYPES.VEHICLE_COUPLING_DECOUPLED),
    selectIsOffered: selectAreAssetsAvailable,
  },
  {
    headline: 'cvl_trip_mode',
    selectIsOffered: selectHasViewTripsControlFlag,
    choices: [
      {
        type: TYPES.VEHICLE_TRIP_MODE_BUSINESS,
        text: 'cvl_trip_mode_business',
        Icon: BusinessTripIcon,
      },
      {
        type: TYPES.VEHICLE_TRIP_MODE_COMMUTE,
        text: 'cvl_trip_mode_commute',
        Icon: CommuteTripIcon,
      },
      {
        type: TYPES.VEHICLE_TRIP_MODE_PRIVATE,
        text: 'cvl_trip_mode_private',
        Icon: PrivateTripIcon,
      },
    ],
  },
];

/**
 * None of these cards has a condition. The tab renders this list only when assets are available,
 * which is the same test that the vehicle coupling card has to make for itself.
 */
export const ASSET_CARDS: readonly FilterCard[] = [
  {
    headline: 'cvl_status',
    choices: [
      { type: TYPES.ASSET_STATUS_MOVING, text: 'cvl_moving', Icon: DrivingDirectionIcon },
      { type: TYPES.ASSET_STATUS_STANDSTILL, text: 'cvl_standstill', Icon: ParkingIcon },
    ],
  },
  createCouplingCard(TYPES.ASSET_COUPLING_COUPLED, TYPES.ASSET_COUPLING_DECOUPLED),
  {
    headline: 'cvl_asset-type',
    choices: [
      { type: TYPES.ASSET_TYPE_TRAILER, text: 'cvl_asset-type-trailer' },
      { type: TYPES.ASSET_TYPE_MACHINERY, text: 'cvl_asset-type-machinery' },
      { type: TYPES.ASSET_TYPE_EQUIPMENT, text: 'cvl_asset-type-equipment' },
    ],
  },
];
