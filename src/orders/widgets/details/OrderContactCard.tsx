import { PHONE_CALL_ACTION, PHONE_CALL_ACTION_ORDER } from '@/core/analyticsEvents';
import { useIntl } from '@/intl/model/useIntl';
import { openURL } from '@/platform/links';
import { getPhoneUrl } from '@/platform/phone';
import { useTheme } from '@/theme/ThemeContext';
import { PersonIcon } from '@/ui/icons/PersonIcon';
import { PhoneIcon } from '@/ui/icons/PhoneIcon';
import { getActionIconProps } from '@/ui/layout/cardStyles';
import { LabelledCardRow } from '@/ui/layout/LabelledCardRow';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { TitledCard } from '@/ui/layout/TitledCard';
import type { Order } from '@/vocabulary/orders';

export function OrderContactCard({ contact }: Pick<Order, 'contact'>) {
  const theme = useTheme();
  const { translate } = useIntl();
  const phoneUrl = getPhoneUrl(contact?.phone);
  return (
    <TitledCard testId="order-contact-card" titleKey="mdx_contact">
      <LabelledCardRow Icon={PersonIcon} labelKey="mdx_name">
        <StyledCardRowText>{contact?.name}</StyledCardRowText>
      </LabelledCardRow>
      <LabelledCardRow
        controls={[
          phoneUrl !== '' && {
            accessibilityLabel: translate('app_order_call_contact'),
            analytics: { event: PHONE_CALL_ACTION, params: PHONE_CALL_ACTION_ORDER },
            icon: <PhoneIcon {...getActionIconProps(theme)} />,
            onPress: () => openURL(phoneUrl),
            testId: 'call-mobile-phone-number-order',
          },
        ]}
        Icon={PhoneIcon}
        labelKey="mdx_phone"
        showSeparator
      >
        <StyledCardRowText>{contact?.phone}</StyledCardRowText>
      </LabelledCardRow>
    </TitledCard>
  );
}
