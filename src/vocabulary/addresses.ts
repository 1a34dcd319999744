import type { ValueOf } from '@/core/types';
import { positionPropType } from './basics';
import * as s from './schema';

/** Keys are palette colours; values are the API's colour names. */
export const AddressColors = {
  NAVY: 'paleblue',
  STEEL_BLUE: 'brightblue',
  DEEP_SKY_BLUE: 'brightazure',
  DARK_CYAN: 'turquoise',
  DARK_GREEN: 'dullazure',
  LIME_GREEN: 'grassgreen',
  LIME_GREEN_200: 'brightpalegreen',
  AQUAMARINE: 'brightgreen',
  PURPLE: 'deeppurple',
  MAGENTA: 'brightpurple',
  FIREBRICK: 'darkred',
  TOMATO: 'brightorangehighlight',
  SIERRA: 'dullorange',
  ORANGE: 'brightorange',
  ORANGE_200: 'orangehighlight',
  YELLOW_OLD: 'khaki',
} as const;
export type AddressColors = ValueOf<typeof AddressColors>;

/** `radius` is in metres. `color` may also be a legacy name that is not in `AddressColors`. */
export const addressPropType = s.record({
  addressId: s.id,
  city: s.text,
  color: s.text,
  contact: s.text,
  countryCode: s.text,
  email: s.text,
  fax: s.text,
  federalState: s.text,
  info: s.text,
  lastModified: s.number,
  location: s.text,
  mapcode: s.text,
  name1: s.text,
  name2: s.text,
  name3: s.text,
  number: s.text,
  position: positionPropType,
  radius: s.number,
  street: s.text,
  telMobile: s.text,
  telOffice: s.text,
  telPrivate: s.text,
  visible: s.boolean,
  zip: s.text,
});
export type Address = s.RecordOf<typeof addressPropType>;

export const addressGroupPropType = s.record({
  addressGroupId: s.id,
  addressGroupInfo: s.text,
  addressGroupName: s.text,
});
export type AddressGroup = s.RecordOf<typeof addressGroupPropType>;

/** An address's membership of a group. */
export const addressGroupAddressPropType = s.record({
  addressGroupAddressId: s.id,
  addressGroupId: s.id,
  addressId: s.id,
  lastModified: s.number,
});
export type AddressGroupAddress = s.RecordOf<typeof addressGroupAddressPropType>;
