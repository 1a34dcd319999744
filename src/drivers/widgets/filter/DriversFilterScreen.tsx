import type { ReactNode } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { navigationService } from '@/navigation/model/navigationService';
import { SmartFilterScreen } from '@/ui/filters/SmartFilterScreen';
import { selectDriversCounter } from '../../state/driversList';
import {
  resetDriversSmartFilter,
  selectDriversSmartFilterIsResetButtonActive,
} from '../../state/driversSmartFilter';

interface DriversFilterScreenProps {
  children: ReactNode;
  counter?: string;
  title: string;
}

/** The frame of both filter screens. Choices apply immediately, so "Show" only returns to the list. */
export function DriversFilterScreen(props: DriversFilterScreenProps) {
  const dispatch = useDispatch();
  return (
    <SmartFilterScreen
      {...props}
      count={useSelector(selectDriversCounter)}
      isResetButtonActive={useSelector(selectDriversSmartFilterIsResetButtonActive)}
      onReset={() => dispatch(resetDriversSmartFilter())}
      onShow={() => navigationService.navigateToMain()}
    />
  );
}
