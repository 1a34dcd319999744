import { useEffect, useLayoutEffect, useRef, useState } from 'react';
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
import type { ObjectsListRef } from './ObjectsList';

/** What the user wants to see: another record after every change of his. */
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

/**
 * What the list shows, and which list it is: the answer to another question is read from its first
 * row, and where the old list is scrolled a new one gets there sooner. Finding the objects and drawing
 * them are two frames while the user types, so that neither is too long.
 */
export function useObjectsListResult() {
  const list = useRef<ObjectsListRef>(null);
  const result = useSelector(selectResult);
  const [rendered, setRendered] = useState({ result, listNumber: 0 });
  const isNewQuery = result.query !== rendered.result.query;
  const isTyping = result.searchTerm !== rendered.result.searchTerm;

  if (result !== rendered.result && !isTyping) {
    setRendered({ result, listNumber: rendered.listNumber + Number(isNewQuery) });
  }
  useEffect(() => {
    if (!isTyping) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => {
        const isScrolled = (list.current?.getAbsoluteLastScrollOffset() ?? 0) > 0;
        setRendered(({ listNumber }) => ({ result, listNumber: listNumber + Number(isScrolled) }));
      }, 0);
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, [result, isTyping]);

  // A list keeps its rows in sight where they are, also when others come before them.
  const { query } = rendered.result;
  const lastQuery = useRef(query);
  useLayoutEffect(() => {
    if (lastQuery.current === query) return;
    lastQuery.current = query;
    list.current?.scrollToIndex({ animated: false, index: 0 });
  }, [query]);
  return { ...rendered.result, list, listNumber: rendered.listNumber };
}
