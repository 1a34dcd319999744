import { useSelector } from 'react-redux';
import { createSelector, createStructuredSelector } from 'reselect';
import { useListResult } from '@/ui/lists/useListResult';
import { selectObjectsModuleListSorted } from '../../state/filteredObjects';
import {
  selectObjectSmartFilterFilters,
  selectObjectSmartFilterObjectGroupIds,
  selectObjectSmartFilterSelectedSorting,
  selectObjectSmartFilterShowAssets,
  selectObjectSmartFilterShowVehicles,
} from '../../state/objectSmartFilter';
import { selectObjectsModuleSearchTerm } from '../../state/objectsModule';

const selectQuery = createSelector(
  [
    selectObjectSmartFilterFilters,
    selectObjectSmartFilterObjectGroupIds,
    selectObjectSmartFilterSelectedSorting,
    selectObjectSmartFilterShowAssets,
    selectObjectSmartFilterShowVehicles,
    selectObjectsModuleSearchTerm,
  ],
  (...query) => query,
);

const selectResult = createStructuredSelector({
  objectIds: selectObjectsModuleListSorted,
  query: selectQuery,
  searchTerm: selectObjectsModuleSearchTerm,
});

export const useObjectsListResult = () => useListResult(useSelector(selectResult));
