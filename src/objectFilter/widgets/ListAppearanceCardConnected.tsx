/*
 * Offers the optional parts of a list row as switches. A fixed table pairs the appearances with
 * their label keys, is narrowed to what the account and its data support, and goes to the card
 * together with the stored values. A change is dispatched as the appearance and its new value.
 */
import { useDispatch, useSelector } from 'react-redux';
import { selectHasViewTpmsDataControlFlag } from '@/account/state/permissions';
import {
  OBJECT_SMART_FILTER_LIST_APPEARANCES as APPEARANCES,
  type ListAppearance,
} from '@/objects/model/filterChoices';
import {
  changeObjectSmartFilterListAppearance,
  selectObjectSmartFilterListAppearances,
} from '@/objects/state/objectSmartFilter';
import { ListAppearanceCard } from '@/ui/filters/ListAppearanceCard';
import { selectAreAssetsAvailable } from '../state/objectSmartFilterSections';

/**
 * Filtering keeps this order, so it is the order in which the card receives the options. A new
 * appearance is offered only once it has a row here. The labels are handed over as untranslated
 * keys.
 */
const TEXTS: readonly (readonly [ListAppearance, string])[] = [
  [APPEARANCES.SHOW_DESTINATION, 'cvl_destination'],
  [APPEARANCES.SHOW_DRIVER, 'cvl_driver_name'],
  [APPEARANCES.SHOW_LICENSE_PLATE, 'mdx_vehicle_license_plate'],
  [APPEARANCES.SHOW_OBJECT_EVENTS, 'mdx_notifications'],
  [APPEARANCES.SHOW_ACTIVE_COUPLINGS, 'cvl_active_couplings'],
  [APPEARANCES.SHOW_TPMS, 'cvl_tpms'],
];

/** Selects the optional content of list rows. */
export function ListAppearanceCardConnected() {
  const dispatch = useDispatch();
  const appearances = useSelector(selectObjectSmartFilterListAppearances);
  const hasAssets = useSelector(selectAreAssetsAvailable);
  const hasTpms = useSelector(selectHasViewTpmsDataControlFlag);
  // An appearance must pass both lines, and each line can reject only one. With assets but without
  // the TPMS permission, SHOW_TPMS fails the second line and five of the six options remain.
  // Leaving an option out does not touch its stored value.
  const isOffered = (appearance: ListAppearance) =>
    (hasAssets || appearance !== APPEARANCES.SHOW_ACTIVE_COUPLINGS) &&
    (hasTpms || appearance !== APPEARANCES.SHOW_TPMS);
  return (
    <ListAppearanceCard
      descriptionKey="cvl_appearance_description"
      onChange={(appearance, value) =>
        dispatch(changeObjectSmartFilterListAppearance(appearance, value))
      }
      options={TEXTS.filter(([appearance]) => isOffered(appearance))}
      values={appearances}
    />
  );
}
