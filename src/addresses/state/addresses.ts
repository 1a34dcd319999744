/*
 * Keeps the addresses in the store, keyed by addressId, and derives from them what other code
 * reads: a single address, the list sorted by name and a formatter. The derived values are
 * memoised, so they are computed again only when the records, or for the formatter the
 * translations, have changed.
 */
import { createSelector } from 'reselect';
import { selectSettingsAddressColorLabels } from '@/account/state/settings';
import { defineAction } from '@/core/defineAction';
import { createSorter } from '@/core/ranking';
import { findRecord } from '@/core/records';
import type { State } from '@/core/types';
import { selectIntlRevision } from '@/intl/state/intl';
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { addressPropType } from '@/vocabulary/addresses';
import { getAddressCustomColors } from '../model/addressColors';
import type { Address } from '../model/addresses';
import { createFormatKnownAddress, formatAddressName } from '../model/formatAddress';

/** The account's named places. */
export const addressesResource = defineResource({
  name: 'addresses',
  key: 'addressId',
  schema: addressPropType,
  route: ROUTES.ADDRESSES,
  cache: true,
  bootstrap: 'refresh',
  refreshOnResume: true,
  live: { modules: ['drivers', 'map', 'notifications', 'objects', 'orders'] },
});

export const {
  request: requestAddresses,
  refresh: refreshAddresses,
  selectData: selectAddressesData,
} = addressesResource;

export const requestAddressByAddressId = defineAction(
  'addresses/REQUEST_ADDRESS_BY_ADDRESS_ID_SAGA',
  (addressId: string) => ({ addressId }),
);

/**
 * An id without a record gives undefined, which AddressesDetails takes as the sign to return to
 * the list.
 */
export const createSelectAddressByAddressId =
  (addressId: string | null | undefined) =>
  (state: State): Address | undefined =>
    findRecord(selectAddressesData(state), addressId);

/** The account's labels for the address colours. */
export const selectAddressCustomColors = createSelector(
  [selectSettingsAddressColorLabels],
  getAddressCustomColors,
);

const sortAddresses = createSorter<Address>();
/**
 * Lower case keeps capitals from deciding the order: "Bakery", "depot", "Maintenance". An empty
 * name becomes undefined, which puts the address last instead of first.
 */
const BY_NAME = [(address: Address) => formatAddressName(address).toLowerCase() || undefined];

/**
 * Sorting happens here once per change of the records, so that a search can filter a list already
 * in order.
 */
export const selectAddressesListSorted = createSelector([selectAddressesData], (addresses) =>
  sortAddresses(Object.values(addresses), BY_NAME),
);

/** Returns a new formatter whenever the addresses or the translations change. */
export const selectFormatKnownAddress = createSelector(
  [selectAddressesData, selectIntlRevision],
  createFormatKnownAddress,
);
