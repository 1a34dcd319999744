/*
 * Connects the search bar to the shared search term. Typing goes from the field to the store, and
 * a term changed elsewhere comes back by remounting the field.
 */
import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { PrepareSearch } from '@/core/listSearch';
import { navigationService } from '@/navigation/model/navigationService';
import { useSearchPreparation } from '@/navigation/widgets/useSearchPreparation';
import { SearchBar } from '@/ui/controls/SearchBar';
import {
  changeSearchTerm,
  selectIsInitial,
  selectSearchTerm,
} from '../state/textMessagesSmartFilter';

interface MessagesSearchBarProps {
  prepareSearch: PrepareSearch;
  showFilter: boolean;
}

/** The conversation list and the new-chat screen share one search term. */
export function MessagesSearchBarConnected({ prepareSearch, showFilter }: MessagesSearchBarProps) {
  const dispatch = useDispatch();
  const searchTerm = useSelector(selectSearchTerm);
  const isInitial = useSelector(selectIsInitial);
  // The term that the field shows now. A ref, since writing it must not render again.
  const shownTerm = useRef(searchTerm);
  const [fieldKey, setFieldKey] = useState(0);
  useEffect(() => {
    // Typing "van" here sets both to "van", so nothing happens. If the term then becomes "bus"
    // elsewhere, the key goes from 0 to 1 and the new field starts with "bus".
    if (shownTerm.current === searchTerm) return;
    // The other screen changed the term. The field is uncontrolled, so remount it.
    shownTerm.current = searchTerm;
    setFieldKey((key) => key + 1);
  }, [searchTerm]);

  return (
    <SearchBar
      {...useSearchPreparation(prepareSearch)}
      defaultValue={searchTerm}
      key={fieldKey}
      onChangeSearchTerm={(term) => {
        // Set before the dispatch; otherwise the effect would take the user's own typing for a
        // foreign change and remount the field.
        shownTerm.current = term;
        dispatch(changeSearchTerm(term));
      }}
      onShowSmartFilterScreen={() => navigationService.navigate('messages/filter')}
      showFilter={showFilter}
      showFilterActive={!isInitial}
    />
  );
}
