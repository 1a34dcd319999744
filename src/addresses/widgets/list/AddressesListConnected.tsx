import { useSelector } from 'react-redux';
import { createStructuredSelector } from 'reselect';
import { navigationService } from '@/navigation/model/navigationService';
import { useTabPress } from '@/navigation/widgets/useTabPress';
import { AddressIcon } from '@/ui/icons/AddressIcon';
import { StyledFlatList } from '@/ui/lists/StyledFlatList';
import { FILLED_CELL, useListColumns } from '@/ui/lists/useListColumns';
import { useListResult } from '@/ui/lists/useListResult';
import {
  selectAddressesListIds,
  selectAddressesListStatus,
  selectAddressesSmartFilterData,
  selectAddressesSmartFilterSearchTerm,
} from '../../state/addressesSmartFilter';
import { AddressesListItemConnected } from '../AddressesListItemConnected';

const selectResult = createStructuredSelector({
  addressIds: selectAddressesListIds,
  query: selectAddressesSmartFilterData,
  searchTerm: selectAddressesSmartFilterSearchTerm,
});

/** Lets the last row scroll clear of the add button. */
const CONTENT_INSET = { bottom: 80 };
/** Kept small, because each keystroke re-renders the rows beyond the viewport too. */
const DRAW_DISTANCE = 250;

const getKey = (addressId: string): string => `address-${addressId}`;
const openDetails = (addressId: string) =>
  navigationService.navigate('addresses/details', { addressId });

export function AddressesListConnected({ onRefresh }: { onRefresh: () => void }) {
  const { addressIds, list, listNumber, searchTerm } = useListResult(useSelector(selectResult));
  const status = useSelector(selectAddressesListStatus);
  const { isLast, numColumns } = useListColumns(addressIds);
  useTabPress(() => list.current?.scrollToOffset({ animated: true, offset: 0 }));
  return (
    <StyledFlatList
      contentInset={CONTENT_INSET}
      data={addressIds}
      drawDistance={DRAW_DISTANCE}
      hasFailed={status === 'failed'}
      isFetching={status === 'loading'}
      key={listNumber}
      keyExtractor={getKey}
      noDataIcon={AddressIcon}
      noDataStringCode="cvl_no_addresses"
      numColumns={numColumns}
      onRefresh={onRefresh}
      ref={list}
      renderItem={({ item: addressId }) => (
        <AddressesListItemConnected
          addressId={addressId}
          isLast={isLast(addressId)}
          onSelectionChange={openDetails}
          searchTerm={searchTerm}
          style={FILLED_CELL}
        />
      )}
      testId="addresses-list"
    />
  );
}
