import { useSelector } from 'react-redux';
import { createSelector, createStructuredSelector } from 'reselect';
import { useTabPress } from '@/navigation/widgets/useTabPress';
import { DriversIcon } from '@/ui/icons/DriversIcon';
import { StyledFlatList } from '@/ui/lists/StyledFlatList';
import { useListColumns } from '@/ui/lists/useListColumns';
import { useListResult } from '@/ui/lists/useListResult';
import { selectDriversListStatus, selectDriversModuleListSorted } from '../../state/driversList';
import {
  selectDriversSmartFilterDriverGroupIds,
  selectDriversSmartFilterFilters,
  selectDriversSmartFilterSearchTerm,
  selectDriversSmartFilterSelectedSorting,
} from '../../state/driversSmartFilter';
import { DriversListItemConnected } from './DriversListItemConnected';

/** Kept small: rows are tall, and each keystroke re-renders them all. */
const DRAW_DISTANCE = 150;

const selectResult = createStructuredSelector({
  driverIds: selectDriversModuleListSorted,
  query: createSelector(
    [
      selectDriversSmartFilterDriverGroupIds,
      selectDriversSmartFilterFilters,
      selectDriversSmartFilterSearchTerm,
      selectDriversSmartFilterSelectedSorting,
    ],
    (...query) => query,
  ),
  searchTerm: selectDriversSmartFilterSearchTerm,
});

const getKey = (driverId: string): string => `driver-${driverId}`;

export function DriversListConnected({ onRefresh }: { onRefresh: () => void }) {
  const { driverIds, list, listNumber, searchTerm } = useListResult(useSelector(selectResult));
  const { isLast, numColumns } = useListColumns(driverIds);
  const loadStatus = useSelector(selectDriversListStatus);
  useTabPress(() => list.current?.scrollToIndex({ animated: true, index: 0 }));
  return (
    <StyledFlatList
      data={driverIds}
      drawDistance={DRAW_DISTANCE}
      hasFailed={loadStatus === 'failed'}
      isFetching={loadStatus === 'loading'}
      key={listNumber}
      keyExtractor={getKey}
      noDataIcon={DriversIcon}
      noDataStringCode="cvl_no_drivers"
      numColumns={numColumns}
      onRefresh={onRefresh}
      ref={list}
      renderItem={({ item: driverId }) => (
        <DriversListItemConnected
          driverId={driverId}
          isLast={isLast(driverId)}
          searchTerm={searchTerm}
        />
      )}
      testId="drivers-list"
    />
  );
}
