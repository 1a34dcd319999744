import { useDispatch, useSelector } from 'react-redux';
import { selectHasViewDriversControlFlag, selectRdtEnabled } from '@/account/state/permissions';
import { useIntl } from '@/intl/model/useIntl';
import { objectDetailsResource } from '@/objects/state/objectDetails';
import { useObjectRequests } from '@/objects/widgets/useObjectRequests';
import { DriversIcon } from '@/ui/icons/DriversIcon';
import { DrivingTimeIcon } from '@/ui/icons/DrivingTimeIcon';
import { getTabIcon } from '@/ui/layout/getTabIcon';
import { StyledIconTab } from '@/ui/layout/StyledIconTab';
import { StyledTabContainer } from '@/ui/layout/StyledTabContainer';
import { StyledTabContent } from '@/ui/layout/StyledTabContent';
import { StyledTabs } from '@/ui/layout/StyledTabs';
import { getObjectIdFromDriver } from '../../model/drivers';
import {
  changeDriversModuleSelectedTabId,
  type DriverDetailsTab,
  selectDriversModuleSelectedTabId,
} from '../../state/driversModule';
import { DriverRdtCardsConnected } from '../rdt/DriverRdtCardsConnected';
import { useDriver } from '../useDriver';
import { DriverDetailsCard } from './DriverDetailsCard';
import { DriverGroupsCardConnected } from './DriverGroupsCardConnected';
import { DriverObjectCardConnected } from './DriverObjectCardConnected';
import { DriverTrimoScoreCardConnected } from './DriverTrimoScoreCardConnected';
import { DriverWorkingTimesCard } from './DriverWorkingTimesCard';
import { UnknownDriver } from './UnknownDriver';

const RESOURCES = [objectDetailsResource];

const DriverTabIcon = getTabIcon(DriversIcon);
const RdtTabIcon = getTabIcon(DrivingTimeIcon);

function DriverDetailsTabDriver({ driverId }: { driverId: string }) {
  const rdtEnabled = useSelector(selectRdtEnabled);
  return (
    <StyledTabContent isScrollView>
      <DriverDetailsCard driverId={driverId} />
      {!rdtEnabled && <DriverWorkingTimesCard driverId={driverId} />}
      <DriverObjectCardConnected driverId={driverId} />
      <DriverGroupsCardConnected driverId={driverId} />
      <DriverTrimoScoreCardConnected driverId={driverId} />
    </StyledTabContent>
  );
}

const DriverDetailsTabRdt = ({ driverId }: { driverId: string }) => (
  <StyledTabContent isScrollView>
    <DriverWorkingTimesCard driverId={driverId} />
    <DriverRdtCardsConnected driverId={driverId} showOutlook />
  </StyledTabContent>
);

export function DriverDetailsConnected({ driverId }: { driverId: string }) {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const driver = useDriver(driverId);
  const isAllowed = useSelector(selectHasViewDriversControlFlag);
  const rdtEnabled = useSelector(selectRdtEnabled);
  const storedTabId = useSelector(selectDriversModuleSelectedTabId);
  useObjectRequests([getObjectIdFromDriver(driver)], RESOURCES);

  if (!driver) return null;
  const isRdtTab = rdtEnabled && storedTabId === 'rdt';
  const Page = isRdtTab ? DriverDetailsTabRdt : DriverDetailsTabDriver;
  return (
    <StyledTabContainer>
      {rdtEnabled && (
        <StyledTabs<DriverDetailsTab>
          onChange={(tabId) => dispatch(changeDriversModuleSelectedTabId(tabId))}
          selectedTabId={isRdtTab ? 'rdt' : 'driver'}
        >
          <StyledIconTab
            accessibilityLabel={translate('cvl_driver')}
            icon={<DriverTabIcon />}
            tabId="driver"
          />
          <StyledIconTab
            accessibilityLabel={translate('cvl_rdt')}
            icon={<RdtTabIcon />}
            tabId="rdt"
          />
        </StyledTabs>
      )}
      {isAllowed ? <Page driverId={driverId} /> : <UnknownDriver />}
    </StyledTabContainer>
  );
}
