/*
 * Lets the user reorder the app's modules, with a move dispatched as a module name and its new
 * position.
 */
import { useDispatch, useSelector } from 'react-redux';
import { getSelectedSorting } from '@/core/sorting';
import { useIntl } from '@/intl/model/useIntl';
import {
  _selectNavigationSelectedSorting,
  changeSelectedSorting,
  NAVIGATION_SORTINGS_DEFAULT_ORDER,
} from '@/navigation/state/navigation';
import { selectNavigationSelectedSorting } from '@/navigation/state/tabs';
import { SortableGroupCard } from '@/ui/filters/SortableGroupCard';

/** Reorders the modules in the tab bar and the More menu. */
export function SettingsNavigationCardConnected() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  // The stored sorting is used only to compute `order` together with the default order; the
  // buttons come from `modules`.
  const selectedSorting = useSelector(_selectNavigationSelectedSorting);
  const modules = useSelector(selectNavigationSelectedSorting);
  // A list of one or none cannot be reordered, so the card is left out. The check stays below the
  // hooks, which must run on each render.
  if (modules.length < 2) return null;
  return (
    <SortableGroupCard
      buttons={modules.map((name) => ({
        key: name,
        text: translate(`cvl_navigation_sorting_type_${name}`),
      }))}
      description={translate('cvl_navigation_sorting_description')}
      headline={translate('cvl_sorting')}
      onChange={(name, position) => dispatch(changeSelectedSorting(name, position))}
      order={getSelectedSorting({ selectedSorting }, NAVIGATION_SORTINGS_DEFAULT_ORDER)}
    />
  );
}
