import type { ComponentProps } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectIsMapOpen } from '@/map/state/mapModule';
import { navigationService } from '@/navigation/model/navigationService';
import { SmartFilterScreen } from '@/ui/filters/SmartFilterScreen';
import {
  resetStandstillsSmartFilter,
  selectStandstillsSmartFilterIsInitial,
} from '../state/standstillsSmartFilter';

interface StandstillsFilterScreenProps
  extends Pick<ComponentProps<typeof SmartFilterScreen>, 'children' | 'counter' | 'title'> {
  addressId: string;
}

/** The frame of the filter and of its pickers. Each resets the whole filter and shows the list. */
export function StandstillsFilterScreenConnected({
  addressId,
  ...props
}: StandstillsFilterScreenProps) {
  const dispatch = useDispatch();
  const isMapOpen = useSelector(selectIsMapOpen);
  const showList = () =>
    isMapOpen
      ? navigationService.navigate('map/main')
      : navigationService.navigate('addresses/details', { addressId });
  return (
    <SmartFilterScreen
      {...props}
      isResetButtonActive={!useSelector(selectStandstillsSmartFilterIsInitial)}
      onReset={() => dispatch(resetStandstillsSmartFilter())}
      onShow={showList}
    />
  );
}
