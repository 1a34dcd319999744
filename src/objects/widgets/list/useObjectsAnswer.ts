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
 * What the list shows, and which list it is: the answer to another question is read from its first
 * row, and where the old list is scrolled a new one gets there sooner. Finding the objects and drawing
 * them are two frames while the user types, so that neither is too long.
 */
export function useObjectsAnswer() {
  const list = useRef<ObjectsListRef>(null);
  const answer = useSelector(selectAnswer);
  const [drawn, setDrawn] = useState({ answer, listNumber: 0 });
  const isNewQuestion = answer.question !== drawn.answer.question;
  const isTyped = answer.searchTerm !== drawn.answer.searchTerm;

  if (answer !== drawn.answer && !isTyped) {
    setDrawn({ answer, listNumber: drawn.listNumber + Number(isNewQuestion) });
  }
  useEffect(() => {
    if (!isTyped) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => {
        const isScrolled = (list.current?.getAbsoluteLastScrollOffset() ?? 0) > 0;
        setDrawn(({ listNumber }) => ({ answer, listNumber: listNumber + Number(isScrolled) }));
      }, 0);
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, [answer, isTyped]);

  // A list keeps its rows in sight where they are, also when others come before them.
  const { question } = drawn.answer;
  const answered = useRef(question);
  useLayoutEffect(() => {
    if (answered.current === question) return;
    answered.current = question;
    list.current?.scrollToIndex({ animated: false, index: 0 });
  }, [question]);
  return { ...drawn.answer, list, listNumber: drawn.listNumber };
}
