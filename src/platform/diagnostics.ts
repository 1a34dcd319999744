import * as Battery from 'expo-battery';
import * as Cellular from 'expo-cellular';
import * as Device from 'expo-device';
import { Paths } from 'expo-file-system';
import {
  getBrand,
  getBuildNumber,
  getBundleId,
  getModel,
  getSystemName,
  getSystemVersion,
  getVersion,
  hasNotch,
  isTablet,
} from './device';

function getUsedMemory(): unknown {
  const memory = 'memory' in performance ? performance.memory : undefined;
  return Object(memory).usedJSHeapSize;
}

async function getPowerState(): Promise<string> {
  const { batteryLevel, batteryState, lowPowerMode } = await Battery.getPowerStateAsync();
  const state = Battery.BatteryState[batteryState].toLowerCase();
  return [batteryLevel, state, lowPowerMode].join(' - ');
}

/** Device details for support, in the order they appear in a report. */
const DIAGNOSTICS: Readonly<Record<string, () => unknown>> = {
  'API level': () => Device.platformApiLevel,
  Model: getModel,
  'Build ID': () => Device.osBuildId,
  'Battery level': Battery.getBatteryLevelAsync,
  Brand: getBrand,
  'Build number': getBuildNumber,
  'Bundle ID': getBundleId,
  Carrier: Cellular.getCarrierNameAsync,
  'Device ID': () => Device.modelId,
  'Device type': () => Device.deviceType && Device.DeviceType[Device.deviceType]?.toLowerCase(),
  'Free disc storage': () => Paths.availableDiskSpace,
  Manufacturer: () => Device.manufacturer,
  'Max memory': Device.getMaxMemoryAsync,
  'Power state': getPowerState,
  'Readable version': () => `${getVersion()}.${getBuildNumber()}`,
  'System name': getSystemName,
  'System version': getSystemVersion,
  'Total disk capacity': () => Paths.totalDiskSpace,
  'Total memory': () => Device.totalMemory,
  'Used memory': getUsedMemory,
  Version: getVersion,
  'Has notch': hasNotch,
  'Battery charging': async () =>
    (await Battery.getBatteryStateAsync()) === Battery.BatteryState.CHARGING,
  'Is tablet': isTablet,
};

/**
 * Returns name and value pairs. A value that is unavailable is empty and does not affect the
 * others.
 */
export const getDiagnostics = (): Promise<[name: string, value: string][]> =>
  Promise.all(
    Object.entries(DIAGNOSTICS).map(async ([name, read]): Promise<[string, string]> => {
      try {
        return [name, String((await read()) ?? '')];
      } catch {
        return [name, ''];
      }
    }),
  );
