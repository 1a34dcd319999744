import type { ComponentType } from 'react';
import { selectHasStandstillsControlFlag } from '@/account/state/permissions';
import type { State } from '@/core/types';
import { AddressDetailsTabStandstills } from '@/standstills/widgets/AddressDetailsTabStandstills';
import type { AddressDetailsTabId } from '../../state/addressesModule';
import { AddressDetailsTabAddress } from './AddressDetailsTabAddress';

export interface AddressPageProps {
  addressId: string;
  /** False in the main map's sheet, where the map behind it shows the address. */
  showMap: boolean;
}

interface DetailsTab {
  readonly id: AddressDetailsTabId;
  /** A translation key. */
  readonly label: string;
  /** Remounted for each address. */
  readonly Page: ComponentType<AddressPageProps>;
  readonly selectIsOffered: (state: State) => boolean;
}

export const DEFAULT_TAB: DetailsTab = {
  id: 'address',
  label: 'mdx_details',
  Page: AddressDetailsTabAddress,
  selectIsOffered: () => true,
};

/** In display order. */
export const DETAILS_TABS: readonly DetailsTab[] = [
  DEFAULT_TAB,
  {
    id: 'standstills',
    label: 'cvl_standstills',
    Page: AddressDetailsTabStandstills,
    selectIsOffered: selectHasStandstillsControlFlag,
  },
];
