/*
 * Shows the remaining driving times of one driver as cards, with a retry notice above them while
 * the store holds a failed request. Work state and times are looked up by driver id and handed to
 * the cards. The failure is selected separately, so notice and cards can appear together, alone or
 * not at all. A retry only dispatches a request; its outcome arrives through the same selectors.
 */
import { useDispatch, useSelector } from 'react-redux';
import { selectRdtEnabled } from '@/account/state/permissions';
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

/** Even if there are cached times, because those may be days old. */
const selectHasFailed = (state: State): boolean =>
  selectRdtEnabled(state) && rdtResource.select(state).failedRequestKey !== undefined;

export function DriverRdtCardsConnected({ driverId, showOutlook = false }: DriverRdtCardsProps) {
  const dispatch = useDispatch();
  // Can be undefined while there are times, because the two come from separate selectors. The
  // cards then render without a work state.
  const workState = useDriver(driverId)?.workState;
  const rdt = useDriverRdt(driverId);
  const hasFailed = useSelector(selectHasFailed);
  return (
    <>
      {hasFailed && <LoadFailure onRetry={() => dispatch(requestRdt())} />}
      {rdt && (
        <>
          <DriverRdtTodayCard rdt={rdt} workState={workState} />
          <DriverRdtCurrentWeekCard rdt={rdt} workState={workState} />
          {showOutlook && <DriverRdtNextWeekCard rdt={rdt} workState={workState} />}
          {showOutlook && <DriverRdtCompensationCard rdt={rdt} />}
          <DriverRdtInfringementsCard rdt={rdt} workState={workState} />
        </>
      )}
    </>
  );
}
