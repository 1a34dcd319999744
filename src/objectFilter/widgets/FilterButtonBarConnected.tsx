/*
 * Connects the button bar to the store and to navigation. The count, the state of the reset button
 * and the extent of a reset all depend on whether the map is open. Showing the result only
 * navigates back.
 */
import { useDispatch, useSelector } from 'react-redux';
import { resetAddressesSmartFilter } from '@/addresses/state/addressesSmartFilter';
import { selectIsMapOpen } from '@/map/state/mapModule';
import { changeMapViewShowAddresses } from '@/map/state/mapView';
import { navigationService } from '@/navigation/model/navigationService';
import { resetObjectSmartFilter } from '@/objects/state/objectSmartFilter';
import { selectFilteredObjectsLoadStatus } from '@/objects/state/objectsLoadStatus';
import { SmartFilterButtonBar } from '@/ui/filters/SmartFilterButtonBar';
import { selectObjectSmartFilterApplyButtonCount } from '../state/objectFilterCounts';
import { selectObjectSmartFilterIsResetButtonActive } from '../state/objectSmartFilterReset';

/** Selections apply immediately, so the buttons only show the result or reset the filter. */
export function FilterButtonBarConnected() {
  const dispatch = useDispatch();
  const isMapOpen = useSelector(selectIsMapOpen);
  const count = useSelector(selectObjectSmartFilterApplyButtonCount);
  // Until the objects have loaded the count is passed as undefined, so that no number based on
  // incomplete data appears.
  const isCounted = useSelector(selectFilteredObjectsLoadStatus) === 'loaded';
  return (
    <SmartFilterButtonBar
      count={isCounted ? count : undefined}
      isResetButtonActive={useSelector(selectObjectSmartFilterIsResetButtonActive)}
      onReset={() => {
        dispatch(resetObjectSmartFilter());
        // Outside the map the reset ends here and leaves the address filter and the address
        // visibility as they were.
        if (!isMapOpen) return;
        dispatch(resetAddressesSmartFilter());
        // A reset on the map also asks for the addresses to be shown again, so hiding them does
        // not outlast it.
        dispatch(changeMapViewShowAddresses(true));
      }}
      onShow={() => navigationService.navigateToMain()}
    />
  );
}
