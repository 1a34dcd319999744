import { PHONE_CALL_ACTION, PHONE_CALL_ACTION_ORDER } from '@/core/analyticsEvents';
import { useIntl } from '@/intl/model/useIntl';
import { openURL } from '@/platform/links';
import { getPhoneUrl } from '@/platform/phone';
import { useTheme } from '@/theme/ThemeContext';
import { PersonIcon } from '@/ui/icons/PersonIcon';
import { PhoneIcon } from '@/ui/icons/PhoneIcon';
import { getActionIconProps } from '@/ui/layout/cardStyles';
import { StyledCard } from '@/ui/layout/StyledCard';
import { StyledCardHeader } from '@/ui/layout/StyledCardHeader';
import { StyledCardRowIcon } from '@/ui/layout/StyledCardRowIcon';
import type { Order } from '@/vocabulary/orders';
import { OrderCardRow } from './OrderCardRow';

export function OrderContactCard({ contact }: Pick<Order, 'contact'>) {
  const theme = useTheme();
  const { translate } = useIntl();
  const phoneUrl = getPhoneUrl(contact?.phone);
  return (
    <StyledCard testId="order-contact-card">
      <StyledCardHeader>{translate('mdx_contact')}</StyledCardHeader>
      <OrderCardRow
        icon={<StyledCardRowIcon icon={<PersonIcon />} />}
        labelKey="mdx_name"
        text={contact?.name}
      />
      <OrderCardRow
        controls={[
          phoneUrl !== '' && {
            accessibilityLabel: translate('app_order_call_contact'),
            analytics: { event: PHONE_CALL_ACTION, params: PHONE_CALL_ACTION_ORDER },
            icon: <PhoneIcon {...getActionIconProps(theme)} />,
            onPress: () => openURL(phoneUrl),
            testId: 'call-mobile-phone-number-order',
          },
        ]}
        icon={<StyledCardRowIcon icon={<PhoneIcon />} />}
        labelKey="mdx_phone"
        showSeparator
        text={contact?.phone}
      />
    </StyledCard>
  );
}
