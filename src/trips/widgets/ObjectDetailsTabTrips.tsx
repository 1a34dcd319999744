import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { formatDistance } from '@/intl/model/formatQuantities';
import { selectedTrip } from '@/map/state/detailsSelection';
import { useDetailsSelection } from '@/map/widgets/useDetailsSelection';
import { navigationService } from '@/navigation/model/navigationService';
import { useSearchPreparation } from '@/navigation/widgets/useSearchPreparation';
import { useRequest } from '@/sync/widgets/useRequest';
import { useTheme } from '@/theme/ThemeContext';
import { SearchBar } from '@/ui/controls/SearchBar';
import { BusinessTripIcon } from '@/ui/icons/BusinessTripIcon';
import { TripIcon } from '@/ui/icons/TripIcon';
import { StyledTabContent } from '@/ui/layout/StyledTabContent';
import { DayList } from '@/ui/lists/GroupedList';
import type { GroupedRow } from '@/ui/lists/groupRows';
import { useSearchedList } from '@/ui/lists/useSearchedList';
import type { TripRecord } from '@/vocabulary/trips';
import { getBusinessMileage } from '../model/trips';
import {
  changeTripsSmartFilterSearchTerm,
  selectTripSmartFilterIsInitial,
  selectTripSmartFilterSearchTerm,
} from '../state/tripSmartFilter';
import { tripsResource } from '../state/trips';
import {
  createSelectDriveStatus,
  createSelectTripsList,
  createSelectTripsRequest,
  createTripsSearch,
} from '../state/tripsList';
import { TripsListItem } from './TripsListItem';

export function ObjectDetailsTabTrips({ objectId }: { objectId: string }) {
  const dispatch = useDispatch();
  const theme = useTheme();
  const searchTerm = useSelector(selectTripSmartFilterSearchTerm);
  const isFilterInitial = useSelector(selectTripSmartFilterIsInitial);
  const request = useSelector(createSelectTripsRequest(objectId));
  const selectTrips = useMemo(() => createSelectTripsList(objectId), [objectId]);
  const { list, ...shown } = useSearchedList<TripRecord, GroupedRow<TripRecord>>(
    useSelector(selectTrips),
    searchTerm,
  );
  const { send, status: tripsStatus } = useRequest(tripsResource, request);
  const driveStatus = useSelector(createSelectDriveStatus(objectId));
  const status = tripsStatus === 'loaded' ? driveStatus : tripsStatus;
  const [selectedTripId, selectTrip] = useDetailsSelection(selectedTrip);

  const openTrip = (tripId: string) => {
    selectTrip(tripId);
    navigationService.navigate('tripDetails', { objectId, tripId });
  };
  return (
    <StyledTabContent testId="object-details-tab-trips">
      <SearchBar
        {...useSearchPreparation(createTripsSearch(objectId).prepare)}
        defaultValue={searchTerm}
        onChangeSearchTerm={(text) => dispatch(changeTripsSmartFilterSearchTerm(text))}
        onShowSmartFilterScreen={() => navigationService.navigate('tripFilter')}
        showFilterActive={!isFilterInitial}
      />
      <DayList
        formatSummary={(day) => formatDistance(getBusinessMileage(day))}
        getKey={({ tripId }) => tripId ?? ''}
        getTime={({ endTime }) => endTime}
        hasFailed={status === 'failed'}
        isFetching={status === 'loading'}
        items={shown.items}
        key={shown.listNumber}
        noDataIcon={TripIcon}
        noDataStringCode="mdx_trips_table_empty"
        onRefresh={status === 'failed' ? send : undefined}
        ref={list}
        renderItem={(trip, isLast) => (
          <TripsListItem
            isLast={isLast}
            isSelected={trip.tripId === selectedTripId}
            onSelectionChange={openTrip}
            searchTerm={shown.searchTerm}
            trip={trip}
          />
        )}
        summaryIcon={
          <BusinessTripIcon fill={theme.listStickyHeaderIconFill} height="22" width="22" />
        }
        testId="trips-list"
      />
    </StyledTabContent>
  );
}
