import { type ReactNode, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { selectHasViewAddressControlFlag } from '@/account/state/permissions';
import { getCounter } from '@/core/lists';
import { getEscapedSearchTerm } from '@/core/search';
import { useIntl } from '@/intl/model/useIntl';
import { useSearchPreparation } from '@/navigation/widgets/useSearchPreparation';
import { SearchBar } from '@/ui/controls/SearchBar';
import { StyledSpinner } from '@/ui/controls/StyledSpinner';
import { SearchIcon } from '@/ui/icons/SearchIcon';
import { GroupedList } from '@/ui/lists/GroupedList';
import type { GroupedRow } from '@/ui/lists/groupRows';
import { ListNotice } from '@/ui/lists/ListNotice';
import { StyledListStickyHeader } from '@/ui/lists/StyledListStickyHeader';
import { useListResult } from '@/ui/lists/useListResult';
import { type Address, getAddressAddressId } from '../../model/addresses';
import { type Destination, isLocation } from '../../model/destinations';
import { destinationSearch } from '../../state/addressSearch';
import { AddressesListItemConnected } from '../AddressesListItemConnected';
import { LocationsListItem } from '../LocationsListItem';
import { useLocationSearch } from './useLocationSearch';

interface DestinationSearchProps {
  hideNoDataIndicator?: boolean;
  /** Called with the pressed result; `isLocation` distinguishes the two kinds. */
  onChange: (destination: Destination) => void;
  /** Shown between the field and the results, usually a `DestinationPreview`. */
  previewElement?: ReactNode;
  showAddresses?: boolean;
}

/** The most rows in a section. */
const LIMIT = 10;

const NO_ADDRESSES: readonly Address[] = [];
const selectNoAddresses = () => NO_ADDRESSES;

const getSection = (item: Destination) => (isLocation(item) ? 'mdx_locations' : 'mdx_addresses');
const getKey = (item: Destination) =>
  isLocation(item) ? `location-${item.locationId}` : `address-${item.addressId}`;

/** A search field over the account's addresses and the search service's places, with its results. */
export function DestinationSearch({
  hideNoDataIndicator = false,
  onChange,
  previewElement,
  showAddresses = true,
}: DestinationSearchProps) {
  const { translate } = useIntl();
  const [searchTerm, setSearchTerm] = useState('');
  const term = getEscapedSearchTerm(searchTerm);
  const canViewAddresses = useSelector(selectHasViewAddressControlFlag);
  const hasAddresses = showAddresses && canViewAddresses && term !== '';
  const selectAddresses = useMemo(
    () =>
      hasAddresses ? destinationSearch.createSelectMatches(() => searchTerm) : selectNoAddresses,
    [hasAddresses, searchTerm],
  );
  const addresses = useSelector(selectAddresses);
  const { hasFailed, isPending, isSlow, locations, retry } = useLocationSearch(term);
  const result = useMemo(
    () => ({ addresses, locations, query: searchTerm, searchTerm }),
    [addresses, locations, searchTerm],
  );
  const { list, ...shown } = useListResult<typeof result, GroupedRow<Destination>>(result);

  return (
    <>
      <SearchBar
        {...useSearchPreparation(destinationSearch.prepare)}
        autoFocus
        onChangeSearchTerm={setSearchTerm}
        showFilter={false}
      />
      {previewElement}
      {hasFailed && addresses.length > 0 && <ListNotice textKey="app_location_search_failed" />}
      {isSlow && addresses.length > 0 && <StyledSpinner size="small" />}
      <GroupedList<Destination>
        getGroupKey={getSection}
        getKey={getKey}
        hasFailed={hasFailed}
        hideNoDataIndicator={hideNoDataIndicator}
        isFetching={isPending}
        items={[...shown.addresses.slice(0, LIMIT), ...shown.locations.slice(0, LIMIT)]}
        key={shown.listNumber}
        noDataIcon={SearchIcon}
        noDataStringCode="cvl_no_search_results"
        onRefresh={hasFailed ? retry : undefined}
        ref={list}
        renderHeader={(section) => {
          const total = (isLocation(section[0]) ? shown.locations : shown.addresses).length;
          const title = translate(getSection(section[0]));
          return (
            <StyledListStickyHeader text1={`${title} (${getCounter(section.length, total)})`} />
          );
        }}
        renderItem={(item, isLast) => {
          const row = {
            isLast,
            onSelectionChange: () => onChange(item),
            searchTerm: shown.searchTerm,
          };
          return isLocation(item) ? (
            <LocationsListItem {...row} location={item} />
          ) : (
            <AddressesListItemConnected {...row} addressId={getAddressAddressId(item)} />
          );
        }}
      />
    </>
  );
}
