/*
 * Lets the user rearrange the sort criteria. The stored list provides both the buttons and their
 * order, and a move is dispatched with the criterion, its new position and the order it was made
 * in.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { OBJECT_SMART_FILTER_SORTINGS } from '@/objects/model/filterChoices';
import {
  changeSelectedSorting,
  selectObjectSmartFilterSelectedSorting,
} from '@/objects/state/objectSmartFilter';
import { SortableGroupCard } from '@/ui/filters/SortableGroupCard';

/**
 * Builds the key at run time, so a new criterion needs a matching translation: OBJECT_NAME, for
 * example, would look up 'cvl_sorting_type_object_name'.
 */
const getTextKey = (sorting: string): string =>
  sorting === OBJECT_SMART_FILTER_SORTINGS.OBJECT_LICENSE_PLATE
    ? 'mdx_vehicle_license_plate'
    : `cvl_sorting_type_${sorting.toLowerCase()}`;

export function ListSortingCardConnected() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const sortings = useSelector(selectObjectSmartFilterSelectedSorting);
  // With no criterion or just one there is nothing to rearrange.
  if (sortings.length < 2) return null;
  return (
    <SortableGroupCard
      buttons={sortings.map((key) => ({ key, text: translate(getTextKey(key)) }))}
      description={translate('cvl_sorting_description')}
      headline={translate('cvl_sorting')}
      onChange={(sorting, position) => dispatch(changeSelectedSorting(sorting, position, sortings))}
      order={sortings}
    />
  );
}
