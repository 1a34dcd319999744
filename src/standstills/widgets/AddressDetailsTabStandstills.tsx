import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { navigationService } from '@/navigation/model/navigationService';
import { useSearchPreparation } from '@/navigation/widgets/useSearchPreparation';
import { objectsResource } from '@/objects/state/objects';
import { useRequest } from '@/sync/widgets/useRequest';
import { useResources } from '@/sync/widgets/useResources';
import { SearchBar } from '@/ui/controls/SearchBar';
import { SearchIcon } from '@/ui/icons/SearchIcon';
import { StyledTabContent } from '@/ui/layout/StyledTabContent';
import { DayList } from '@/ui/lists/GroupedList';
import type { GroupedRow } from '@/ui/lists/groupRows';
import { useSearchedList } from '@/ui/lists/useSearchedList';
import type { Standstill } from '@/vocabulary/standstills';
import { standstillsResource } from '../state/standstills';
import {
  createSelectStandstillsListSorted,
  createSelectStandstillsRequest,
  createStandstillsSearch,
} from '../state/standstillsList';
import {
  changeSearchTerm,
  selectSearchTerm,
  selectStandstillsSmartFilterIsInitial,
} from '../state/standstillsSmartFilter';
import { StandstillsListItem } from './StandstillsListItem';

export function AddressDetailsTabStandstills({ addressId }: { addressId: string }) {
  const dispatch = useDispatch();
  const searchTerm = useSelector(selectSearchTerm);
  const isFilterInitial = useSelector(selectStandstillsSmartFilterIsInitial);
  const selectStandstills = useMemo(
    () => createSelectStandstillsListSorted(addressId),
    [addressId],
  );
  const { list, ...shown } = useSearchedList<Standstill, GroupedRow<Standstill>>(
    useSelector(selectStandstills),
    searchTerm,
  );
  const request = useSelector(createSelectStandstillsRequest(addressId));
  const { send, status } = useRequest(standstillsResource, request);

  // The rows name their vehicles, which nothing else in the addresses module loads.
  useResources([objectsResource], { reuse: true });

  const openStandstill = (standstillId: string) =>
    navigationService.navigate('standstillDetails', { addressId, standstillId });
  return (
    <StyledTabContent testId="address-details-tab-standstills">
      <SearchBar
        {...useSearchPreparation(createStandstillsSearch(addressId).prepare)}
        defaultValue={searchTerm}
        onChangeSearchTerm={(term) => dispatch(changeSearchTerm(term))}
        onShowSmartFilterScreen={() =>
          navigationService.navigate('standstillFilter', { addressId })
        }
        showFilterActive={!isFilterInitial}
      />
      <DayList
        getKey={({ standstillId }) => standstillId ?? ''}
        getTime={({ endTime }) => endTime}
        hasFailed={status === 'failed'}
        isFetching={status === 'loading'}
        items={shown.items}
        key={shown.listNumber}
        noDataIcon={SearchIcon}
        noDataStringCode="cvl_no_standstills"
        onRefresh={status === 'failed' ? send : undefined}
        ref={list}
        renderItem={(standstill, isLast) => (
          <StandstillsListItem
            isLast={isLast}
            onSelectionChange={openStandstill}
            searchTerm={shown.searchTerm}
            standstill={standstill}
          />
        )}
        testId="standstills-list"
      />
    </StyledTabContent>
  );
}
