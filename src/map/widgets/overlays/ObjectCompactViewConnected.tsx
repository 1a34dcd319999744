import { useSelector } from 'react-redux';
import { hasObjectSendMessageControlFlag } from '@/account/model/recordPermissions';
import { selectHasViewMessageControlFlag } from '@/account/state/permissions';
import {
  COMPACT_VIEW_NEW_MESSAGE_VEHICLE,
  PHONE_CALL_ACTION,
  PHONE_CALL_ACTION_DRIVER,
} from '@/core/analyticsEvents';
import { formatDriverMobilePhoneUrl, formatDriverName } from '@/drivers/model/formatDriver';
import { createSelectDriverByObjectId } from '@/drivers/state/objectDrivers';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { formatObjectDestination, formatObjectPositionStatus } from '@/objects/model/formatObject';
import { isAsset } from '@/objects/model/objectClasses';
import { shouldHideObjectDestination } from '@/objects/model/stealth';
import { createSelectActiveCouplingsByObjectIdFormatted } from '@/objects/state/coupledObjects';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { selectObjectTextOptions } from '@/objects/state/objectTextOptions';
import { ObjectPositionStatusIcon } from '@/objects/widgets/ObjectPositionStatusIcon';
import { openURL } from '@/platform/links';
import { useTheme } from '@/theme/ThemeContext';
import { StyledBottomButtonBar } from '@/ui/controls/StyledBottomButtonBar';
import { StyledButton } from '@/ui/controls/StyledButton';
import { AssetIcon } from '@/ui/icons/AssetIcon';
import { DestinationIcon } from '@/ui/icons/DestinationIcon';
import { DriversIcon } from '@/ui/icons/DriversIcon';
import { TruckIcon } from '@/ui/icons/TruckIcon';
import { StyledCompactView, StyledCompactViewItem } from '../sheet/StyledCompactView';

export function ObjectCompactViewConnected({ objectId }: { objectId: string }) {
  const { listItemIconFillColor: iconColor } = useTheme();
  const { localize, translate } = useIntl();
  const object = useSelector(createSelectObjectByObjectId(objectId));
  const driver = useSelector(createSelectDriverByObjectId(objectId));
  const couplings = useSelector(createSelectActiveCouplingsByObjectIdFormatted(objectId));
  const options = useSelector(selectObjectTextOptions);
  const canViewMessages = useSelector(selectHasViewMessageControlFlag);

  const phoneUrl = formatDriverMobilePhoneUrl(driver);
  const destination = shouldHideObjectDestination(object)
    ? ''
    : localize(formatObjectDestination, object, options.hasCurrentPosition, '');

  const quickActions = (
    <StyledBottomButtonBar isSmall>
      <StyledButton
        disabled={!canViewMessages || !hasObjectSendMessageControlFlag(object)}
        event={COMPACT_VIEW_NEW_MESSAGE_VEHICLE}
        onPress={() => navigationService.navigate('conversation', { objectId })}
        testId="messages-quick-action-button"
      >
        {translate('mdx_general_message')}
      </StyledButton>
      <StyledButton
        disabled={!phoneUrl}
        event={PHONE_CALL_ACTION}
        eventParams={PHONE_CALL_ACTION_DRIVER}
        onPress={() => openURL(phoneUrl)}
        testId="call-driver-quick-action-button"
      >
        {translate('cvl_call_driver')}
      </StyledButton>
    </StyledBottomButtonBar>
  );

  return (
    <StyledCompactView buttonBar={!isAsset(object) && quickActions} testId="object-compact-view">
      <StyledCompactViewItem
        styledIcon={
          <ObjectPositionStatusIcon
            colors={{ drivingDirectionIconFill: iconColor, parkingInactiveIconFill: iconColor }}
            object={object}
          />
        }
        text={localize(formatObjectPositionStatus, object, options)}
      />
      {destination !== '' && (
        <StyledCompactViewItem icon={<DestinationIcon />} text={destination} />
      )}
      <StyledCompactViewItem icon={<DriversIcon />} text={formatDriverName(driver)} />
      {couplings.length > 0 && (
        <StyledCompactViewItem
          icon={isAsset(object) ? <TruckIcon /> : <AssetIcon />}
          text={couplings.join(', ')}
        />
      )}
    </StyledCompactView>
  );
}
