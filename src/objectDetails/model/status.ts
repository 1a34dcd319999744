/*
 * Decides which status rows an object gets and what each one says. getStatusReadings first rules
 * out tyre-only devices, then merges the rows for the object's class with those from the details.
 * A row exists exactly if its key is present, so the helpers return partial objects and leave out
 * keys that don't apply. An expected value that is missing keeps its row with an empty text.
 */
import { type AccountSettings, getSettingValue } from '@/account/model/settings';
import { isValidNumber } from '@/core/numbers';
import { formatDuration } from '@/intl/model/formatDurations';
import { formatPercent } from '@/intl/model/formatNumbers';
import {
  formatDeviceBattery,
  isTelematicDeviceBatteryLevelPercentageCritical,
} from '@/objects/model/deviceBattery';
import type { MaybeObject } from '@/objects/model/enrichedObject';
import { ADBLUE_LOW_THRESHOLD } from '@/objects/model/fluidLevels';
import { formatObjectIgnition, formatObjectOdometer } from '@/objects/model/formatObject';
import { LINK_DEVICE_TYPES } from '@/objects/model/linkDeviceTypes';
import { isAsset, isVehicle } from '@/objects/model/objectClasses';
import { FuelTypes } from '@/vocabulary/fuel';
import type { VehicleObjectDetails } from '@/vocabulary/vehicleObjectDetails';
import { formatFuelLevel, toTrimmedString } from './objectDetails';

const { CORMISTA, FENDRAK, MERVANTH, NIVOLA, TPMSASSET, VORLA } = LINK_DEVICE_TYPES;
const ADBLUE_DEVICES: readonly string[] = [MERVANTH, CORMISTA, FENDRAK];
/**
 * Built from the list above, so a device added there is expected to report engine hours too.
 */
const ENGINE_HOURS_DEVICES: readonly string[] = [...ADBLUE_DEVICES, VORLA, NIVOLA];
const DIESEL_FUEL_TYPES: readonly string[] = [FuelTypes.DIESEL, FuelTypes.HYBRID_DIESEL];

interface Reading {
  readonly highlight?: boolean;
  /** Empty if the row is shown without a value. */
  readonly text: string;
}

type ReadingName = 'adblue' | 'deviceBattery' | 'engineHours' | 'fuel' | 'ignition' | 'odometer';
/** A reading that is left out has no row. */
type Readings = Partial<Record<ReadingName, Reading>>;

/** In percent; the setting is in tenths of a percent. */
export const getLowFuelEventThreshold = (settings: AccountSettings): number =>
  Number.parseInt(getSettingValue(settings, 'LowFuelEventThreshold'), 10) / 10 || 0;

/**
 * The value is trimmed and forced to a string, so a missing or malformed type matches none of the
 * device lists.
 */
const getDeviceType = (details: VehicleObjectDetails | undefined) =>
  toTrimmedString(details?.linkDeviceType);

/** Such a device reports nothing but tyre data. */
export const isTpmsAssetLinkDevice = (details: VehicleObjectDetails | undefined): boolean =>
  getDeviceType(details) === TPMSASSET;

function getTankReadings(details: VehicleObjectDetails, lowFuelThreshold: number): Readings {
  const { dieselExhaustFluidLevelPercentage: adblue, fuelLevelPercentage: fuel } = details;
  // Zero is not a valid number here, so a level of 0 counts as no AdBlue reading. The fuel type
  // must also be a diesel one.
  const hasAdblue =
    isValidNumber(adblue) && DIESEL_FUEL_TYPES.includes(toTrimmedString(details.fuelType));
  const isAdblueDevice = ADBLUE_DEVICES.includes(getDeviceType(details));
  const text = formatFuelLevel(details);
  // Spreading false adds no key, which is how a row is left out. The fuel row needs a text, an
  // AdBlue level or an AdBlue device; the AdBlue row needs both the level and the device.
  return {
    ...((text !== '' || hasAdblue || isAdblueDevice) && {
      fuel: { highlight: isValidNumber(fuel) && fuel < lowFuelThreshold, text },
    }),
    ...(hasAdblue &&
      isAdblueDevice && {
        adblue: { highlight: adblue < ADBLUE_LOW_THRESHOLD, text: formatPercent(adblue) },
      }),
  };
}

function getEngineReadings(details: VehicleObjectDetails): Readings {
  // Despite its name, the field is in seconds.
  const seconds = details.engineTotalHours;
  // Only hours and minutes are allowed as units, so 360 300 seconds read as 100 h 5 min and not as
  // days.
  const text = isValidNumber(seconds) ? formatDuration(seconds, ['h', 'm']) : '';
  const isExpected = ENGINE_HOURS_DEVICES.includes(getDeviceType(details));
  // A device that should report hours keeps its row even without a value; for other devices the
  // row depends on the text.
  return text || isExpected ? { engineHours: { text } } : {};
}

/** The readings that apply to the object's class and tracking device. */
export function getStatusReadings(
  object: MaybeObject,
  details: VehicleObjectDetails | undefined,
  lowFuelThreshold: number,
): Readings {
  // This has to come before the class checks, because an object with such a device can still be a
  // vehicle and would otherwise get rows.
  if (isTpmsAssetLinkDevice(details)) return {};
  // Vehicles and assets share this reading; an object that is neither gets no odometer row.
  const odometer = { text: formatObjectOdometer(object) };
  return {
    ...(isVehicle(object) && {
      ignition: { text: formatObjectIgnition(object) },
      odometer,
      ...(details && getTankReadings(details, lowFuelThreshold)),
    }),
    ...(isAsset(object) && {
      odometer,
      deviceBattery: {
        highlight: isTelematicDeviceBatteryLevelPercentageCritical(object),
        text: formatDeviceBattery(object),
      },
    }),
    ...(details && getEngineReadings(details)),
  };
}
