import type { ValueOf } from '@/core/types';
import * as s from './schema';

/** The devices that report driver activity. */
export const DeviceTypes = {
  TACHOGRAPH: 'TACHOGRAPH',
  TELE_NODE: 'TELE_NODE',
  PND: 'PND',
} as const;
export type DeviceTypes = ValueOf<typeof DeviceTypes>;

/** The telematics devices, cameras and driver terminals installed in objects. */
export const LinkDeviceType = {
  ORB70: 'ORB70',
  VORLA: 'VORLA',
  KEMBRITH: 'KEMBRITH',
  TASKOV: 'TASKOV',
  BRUNA: 'BRUNA',
  OSTIRA: 'OSTIRA',
  PELVADO: 'PELVADO',
  QUILLONDA: 'QUILLONDA',
  ZARNEK: 'ZARNEK',
  VANTRESSA: 'VANTRESSA',
  MOLRIDGE: 'MOLRIDGE',
  DRELMA: 'DRELMA',
  VX90: 'VX90',
  ZEN41: 'ZEN41',
  ZEN42: 'ZEN42',
  ZEN43: 'ZEN43',
  ZENAPPZEN4: 'ZENAPPZEN4',
  SAVRINE: 'SAVRINE',
  PLORA: 'PLORA',
  MERVANTH: 'MERVANTH',
  CORMISTA: 'CORMISTA',
  FENDRAK: 'FENDRAK',
  NIVOLA: 'NIVOLA',
  GASPERU: 'GASPERU',
  RUVELLO: 'RUVELLO',
} as const;
export type LinkDeviceType = ValueOf<typeof LinkDeviceType>;

/** A device covered by a subscription. */
export const devicePropType = s.record({
  deviceId: s.text,
  deviceLabel: s.text,
  deviceName: s.text,
  isPrimaryDevice: s.boolean,
  price: s.anyOf(s.number, s.listOf(s.object)),
  validFromDate: s.text,
  validToDate: s.text,
});
export type Device = s.RecordOf<typeof devicePropType>;

/** An accessory connected to a telematics device, such as a tachograph. */
export const telematicDeviceAccessoryPropType = s.record({
  connected: s.boolean,
  lastConnectTime: s.time,
  lastDisconnectTime: s.time,
  telematicDeviceAccessoryIdentifierName: s.text,
  telematicDeviceAccessoryType: s.text,
});
export type TelematicDeviceAccessory = s.RecordOf<typeof telematicDeviceAccessoryPropType>;
