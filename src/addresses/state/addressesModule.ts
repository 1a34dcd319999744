/*
 * Keeps the selected tab of the address details, at first "address". There is one value for all
 * addresses, so the choice stays when another address is opened, and it is cached per user.
 */
import { createModuleState } from '@/core/createModuleState';

export type AddressDetailsTabId = 'address' | 'standstills';

/** The details screen and the map's sheet share the selected tab. */
const addressesModule = createModuleState<{ readonly selectedTabId: AddressDetailsTabId }>({
  name: 'addressesModule',
  initialData: { selectedTabId: 'address' },
  cache: { scope: 'user' },
});

export const addressesModuleSlice = addressesModule.slice;
export const changeAddressesModuleSelectedTabId = addressesModule.createChange('selectedTabId');
export const selectAddressesModuleSelectedTabId = addressesModule.createSelect('selectedTabId');
