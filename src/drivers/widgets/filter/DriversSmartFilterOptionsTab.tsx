import { useDispatch, useSelector } from 'react-redux';
import {
  selectHasDriversTrimoScoreControlFlag,
  selectRdtEnabled,
} from '@/account/state/permissions';
import { useIntl } from '@/intl/model/useIntl';
import { ListAppearanceCard } from '@/ui/filters/ListAppearanceCard';
import { SmartFilterScrollView } from '@/ui/filters/SmartFilterScrollView';
import { SortableGroupCard } from '@/ui/filters/SortableGroupCard';
import {
  changeDriversSmartFilterListAppearance,
  changeDriversSmartFilterSelectedSorting,
  selectDriversSmartFilterListAppearances,
  selectDriversSmartFilterSelectedSorting,
} from '../../state/driversSmartFilter';

const APPEARANCES = [
  ['showDriverRDT', 'cvl_rdt'],
  ['showDriverActivity', 'cvl_activity'],
  ['showDriverTrimoScore', 'cvl_trimo_score'],
] as const;

/** The sort order and row content of the list. */
export function DriversSmartFilterOptionsTab() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const appearances = useSelector(selectDriversSmartFilterListAppearances);
  const sortings = useSelector(selectDriversSmartFilterSelectedSorting);
  const hasScore = useSelector(selectHasDriversTrimoScoreControlFlag);
  const rdtEnabled = useSelector(selectRdtEnabled);

  const hidden = [
    ...(hasScore ? [] : ['trimoScore', 'showDriverTrimoScore']),
    ...(rdtEnabled ? [] : ['rdtInfringement', 'rdtViolation', 'showDriverRDT']),
  ];
  const offeredSortings = sortings.filter((key) => !hidden.includes(key));
  return (
    <SmartFilterScrollView>
      {offeredSortings.length > 1 && (
        <SortableGroupCard
          buttons={offeredSortings.map((key) => ({
            key,
            text: translate(`cvl_driver_sorting_type_${key.toLowerCase()}`),
          }))}
          description={translate('cvl_driver_sorting_description')}
          headline={translate('cvl_sorting')}
          onChange={(key, position) =>
            dispatch(changeDriversSmartFilterSelectedSorting(key, position))
          }
          order={sortings}
        />
      )}
      <ListAppearanceCard
        descriptionKey="cvl_drivers_appearance_description"
        onChange={(option, value) =>
          dispatch(changeDriversSmartFilterListAppearance(option, value))
        }
        options={APPEARANCES.filter(([option]) => !hidden.includes(option))}
        values={appearances}
      />
    </SmartFilterScrollView>
  );
}
