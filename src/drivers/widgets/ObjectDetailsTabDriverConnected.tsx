/*
 * Shows the driver of a vehicle as a tab with one of four contents: a load failure, an unknown
 * driver, a loading screen or the driver's cards. They are tested in that order, so the order of
 * the returns decides which one wins. The driver id comes from the enriched object and goes to the
 * working-time and driving-time cards, while the first card gets the object id and finds the
 * driver itself.
 */
import { useDispatch, useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { LoadingScreen } from '@/ui/base/LoadingScreen';
import { LoadFailure } from '@/ui/layout/LoadFailure';
import { StyledTabContent } from '@/ui/layout/StyledTabContent';
import { selectDriverGroupDriversIsFetching } from '../state/driverGroupDrivers';
import { selectDriverGroupsIsFetching } from '../state/driverGroups';
import { requestDrivers, selectDriversIsFetching } from '../state/drivers';
import { selectDriversLoadStatus } from '../state/driversList';
import { DriverWorkingTimesCard } from './details/DriverWorkingTimesCard';
import { UnknownDriver } from './details/UnknownDriver';
import { ObjectDriverCardConnected } from './ObjectDriverCardConnected';
import { DriverRdtCardsConnected } from './rdt/DriverRdtCardsConnected';

const TEST_ID = 'object-details-tab-driver';

/**
 * Gives a plain boolean, so the tab does not re-render when one request takes over from another.
 */
const selectIsFetching = (state: State): boolean =>
  selectDriversIsFetching(state) ||
  selectDriverGroupsIsFetching(state) ||
  selectDriverGroupDriversIsFetching(state);

/** The driver tab of a vehicle's details. */
export function ObjectDetailsTabDriverConnected({ objectId }: { objectId: string }) {
  const dispatch = useDispatch();
  const driverId = useSelector(
    (state: State) => createSelectObjectByObjectId(objectId)(state)?.driverId,
  );
  const loadStatus = useSelector(selectDriversLoadStatus);
  // Scrolling is also turned off while this is true, as the loading screen takes the place of the
  // cards.
  const isFetching = useSelector(selectIsFetching) || loadStatus === 'loading';
  // Looks at the drivers alone, and the retry requests just these again.
  if (loadStatus === 'failed') {
    return (
      <StyledTabContent testId={TEST_ID}>
        <LoadFailure onRetry={() => dispatch(requestDrivers())} />
      </StyledTabContent>
    );
  }
  // Comes before the loading check, so a vehicle without a driver id shows this even during a
  // fetch.
  if (!driverId) return <UnknownDriver testId={TEST_ID} />;
  return (
    <StyledTabContent isScrollView={!isFetching} testId={TEST_ID}>
      {isFetching ? (
        <LoadingScreen />
      ) : (
        <>
          <ObjectDriverCardConnected objectId={objectId} />
          <DriverWorkingTimesCard driverId={driverId} />
          <DriverRdtCardsConnected driverId={driverId} />
        </>
      )}
    </StyledTabContent>
  );
}
