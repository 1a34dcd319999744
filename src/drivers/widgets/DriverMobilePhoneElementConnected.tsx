/*
 * Shows a driver's mobile number as a card row, with a call button when the number yields a phone
 * URL. The number and the URL come from separate formatters, so the row can show text without
 * offering a call.
 */
import { PHONE_CALL_ACTION, PHONE_CALL_ACTION_DRIVER } from '@/core/analyticsEvents';
import { useIntl } from '@/intl/model/useIntl';
import { openURL } from '@/platform/links';
import { useTheme } from '@/theme/ThemeContext';
import { PhoneIcon } from '@/ui/icons/PhoneIcon';
import { getActionIconProps } from '@/ui/layout/cardStyles';
import { LabelledCardRow } from '@/ui/layout/LabelledCardRow';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { formatDriverMobilePhone, formatDriverMobilePhoneUrl } from '../model/formatDriver';
import type { DriverElementProps } from './DriverNameElementConnected';
import { useDriver } from './useDriver';

export function DriverMobilePhoneElementConnected({ driverId, showSeparator }: DriverElementProps) {
  const { translate } = useIntl();
  const theme = useTheme();
  const driver = useDriver(driverId);
  const url = formatDriverMobilePhoneUrl(driver);
  // Becomes false when there is no URL. The row then gets `false` in place of a control and is
  // still rendered, with its label and text.
  const call = url !== '' && {
    accessibilityLabel: translate('cvl_call_driver'),
    analytics: { event: PHONE_CALL_ACTION, params: PHONE_CALL_ACTION_DRIVER },
    icon: <PhoneIcon {...getActionIconProps(theme)} />,
    // Opens the URL built above, not the displayed text.
    onPress: () => openURL(url),
    testId: 'call-mobile-phone-number-driver',
  };
  return (
    <LabelledCardRow
      controls={[call]}
      Icon={PhoneIcon}
      labelKey="cvl_mobile"
      showSeparator={showSeparator}
    >
      <StyledCardRowText>{formatDriverMobilePhone(driver)}</StyledCardRowText>
    </LabelledCardRow>
  );
}
