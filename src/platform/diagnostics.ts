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

/** What helps the support desk to understand a report, in the order in which it reads it. */
const FACTS: Readonly<Record<string, () => unknown>> = {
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

/** Each fact by its name. What a device or browser does not tell stays empty and costs no other. */
export const getDiagnostics = (): Promise<[name: string, value: string][]> =>
  Promise.all(
    Object.entries(FACTS).map(async ([name, ask]): Promise<[string, string]> => {
      try {
        return [name, String((await ask()) ?? '')];
      } catch {
        return [name, ''];
      }
    }),
  );
