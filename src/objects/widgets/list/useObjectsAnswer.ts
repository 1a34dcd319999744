import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { createSelector, createStructuredSelector } from 'reselect';
import { selectObjectsModuleListSorted } from '../../state/filteredObjects';
import {
  selectObjectSmartFilterFilters,
  selectObjectSmartFilterObjectGroupIds,
  selectObjectSmartFilterSelectedSorting,
  selectObjectSmartFilterShowAssets,
  selectObjectSmartFilterShowVehicles,
} from '../../state/objectSmartFilter';
import { selectObjectsModuleSearchTerm } from '../../state/objectsModule';

/** What the user wants to see: another record after every change of his. */
const selectQuestion = createSelector(
  [
    selectObjectSmartFilterFilters,
    selectObjectSmartFilterObjectGroupIds,
    selectObjectSmartFilterSelectedSorting,
    selectObjectSmartFilterShowAssets,
    selectObjectSmartFilterShowVehicles,
    selectObjectsModuleSearchTerm,
  ],
  (...question) => question,
);

const selectAnswer = createStructuredSelector({
  objectIds: selectObjectsModuleListSorted,
  question: selectQuestion,
  searchTerm: selectObjectsModuleSearchTerm,
});

/**
 * What the list shows. Finding the objects and drawing them are two frames while the user types, so
 * that neither is too long.
 */
export function useObjectsAnswer() {
  const answer = useSelector(selectAnswer);
  const [drawn, setDrawn] = useState(answer);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => setDrawn(answer), 0);
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, [answer]);
  return answer.searchTerm === drawn.searchTerm ? answer : drawn;
}
