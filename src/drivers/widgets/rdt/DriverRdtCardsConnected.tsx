import { useDispatch, useSelector } from 'react-redux';
import { selectRdtEnabled } from '@/account/state/permissions';
import { getLoadStatus } from '@/core/resource/loadStatus';
import type { State } from '@/core/types';
import { LoadFailure } from '@/ui/layout/LoadFailure';
import { rdtResource, requestRdt } from '../../state/rdt';
import { useDriver, useDriverRdt } from '../useDriver';
import {
  DriverRdtCompensationCard,
  DriverRdtCurrentWeekCard,
  DriverRdtNextWeekCard,
  DriverRdtTodayCard,
} from './DriverRdtCards';
import { DriverRdtInfringementsCard } from './DriverRdtInfringementsCard';

interface DriverRdtCardsProps {
  driverId: string;
  /** Adds next week's driving time and the rest that is still to be compensated. */
  showOutlook?: boolean;
}

const selectHasFailed = (state: State): boolean =>
  selectRdtEnabled(state) && getLoadStatus(rdtResource.select(state)) === 'failed';

export function DriverRdtCardsConnected({ driverId, showOutlook = false }: DriverRdtCardsProps) {
  const dispatch = useDispatch();
  const workState = useDriver(driverId)?.workState;
  const rdt = useDriverRdt(driverId);
  const hasFailed = useSelector(selectHasFailed);
  if (!rdt) return hasFailed && <LoadFailure onRetry={() => dispatch(requestRdt())} />;
  return (
    <>
      <DriverRdtTodayCard rdt={rdt} workState={workState} />
      <DriverRdtCurrentWeekCard rdt={rdt} workState={workState} />
      {showOutlook && <DriverRdtNextWeekCard rdt={rdt} workState={workState} />}
      {showOutlook && <DriverRdtCompensationCard rdt={rdt} />}
      <DriverRdtInfringementsCard rdt={rdt} workState={workState} />
    </>
  );
}
