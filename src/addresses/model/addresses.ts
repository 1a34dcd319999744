/*
 * Defines the address type and reads its fields so that callers need not handle a missing address
 * or value themselves. The text getters come from one factory and return '' where there is no
 * text; the other getters have their own defaults. Two permission checks, for editing and
 * deleting, are built from control flags.
 */
import { CONTROL_FLAGS } from '@/account/model/controlFlags';
import {
  createRecordPermissionCheck,
  type RecordWithPermissions,
} from '@/account/model/recordPermissions';
import { isString } from '@/core/strings';
import type { Address as AddressFields } from '@/vocabulary/addresses';

/** A named location saved in the account, such as a customer or a depot. */
export type Address = AddressFields & RecordWithPermissions;
export type MaybeAddress = Partial<Address> | null | undefined;

/** In metres. */
export const ADDRESS_EDIT_MAX_RADIUS = 2000;

export const hasAddressEditAddressControlFlag = createRecordPermissionCheck(
  CONTROL_FLAGS.EDIT_ADDRESS,
);
export const hasAddressDeleteAddressControlFlag = createRecordPermissionCheck(
  CONTROL_FLAGS.DELETE_ADDRESS,
);

type TextField = Exclude<keyof AddressFields, 'lastModified' | 'position' | 'radius' | 'visible'>;

/**
 * Takes the field first and the address later, so one call makes a reusable getter. A value that
 * is no string, such as the number 5, also reads as ''.
 */
const createGetter =
  (field: TextField) =>
  (address: MaybeAddress): string => {
    const text = address?.[field];
    return isString(text) ? text : '';
  };

export const getAddressAddressId = createGetter('addressId');
export const getAddressColor = createGetter('color');
export const getAddressCountryCode = createGetter('countryCode');
export const getAddressName1 = createGetter('name1');
export const getAddressName2 = createGetter('name2');
export const getAddressName3 = createGetter('name3');

export const getAddressPosition = (address: MaybeAddress) => address?.position ?? undefined;
/**
 * A missing radius reads as 0, so callers can't tell it from a stored 0.
 */
export const getAddressRadius = (address: MaybeAddress): number => address?.radius ?? 0;
export const getAddressVisible = (address: MaybeAddress): boolean => address?.visible ?? false;
