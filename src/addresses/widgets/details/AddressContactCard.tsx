import type { ComponentType } from 'react';
import * as events from '@/core/analyticsEvents';
import { useIntl } from '@/intl/model/useIntl';
import type { EventParameters } from '@/platform/analytics';
import { openURL } from '@/platform/links';
import { getPhoneUrl } from '@/platform/phone';
import { useTheme } from '@/theme/ThemeContext';
import type { IconProps } from '@/ui/icons/Icon';
import { MailIcon } from '@/ui/icons/MailIcon';
import { PersonIcon } from '@/ui/icons/PersonIcon';
import { PhoneIcon } from '@/ui/icons/PhoneIcon';
import { PrintIcon } from '@/ui/icons/PrintIcon';
import { getActionIconProps } from '@/ui/layout/cardStyles';
import { LabelledCardRow } from '@/ui/layout/LabelledCardRow';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { TitledCard } from '@/ui/layout/TitledCard';
import type { Address } from '../../model/addresses';
import { isValidEmail } from '../../model/email';

interface ContactAction {
  readonly analytics: { readonly event: string; readonly params: EventParameters };
  /** Empty if the value cannot be called or written to. */
  readonly getUrl: (value: string) => string;
  readonly Icon: ComponentType<IconProps>;
  readonly labelKey: string;
  readonly testId: string;
}

interface ContactRow {
  readonly action?: ContactAction;
  readonly field: 'contact' | 'email' | 'fax' | 'telMobile' | 'telOffice' | 'telPrivate';
  readonly Icon?: ComponentType<IconProps>;
  readonly labelKey: string;
}

const createCall = (name: string, params: EventParameters): ContactAction => ({
  analytics: { event: events.PHONE_CALL_ACTION, params },
  getUrl: getPhoneUrl,
  Icon: PhoneIcon,
  labelKey: 'app_call_number',
  testId: `card-button-phone-call-address-${name}`,
});

const MAIL: ContactAction = {
  analytics: { event: events.EMAIL_ACTION, params: events.EMAIL_ACTION_ADDRESS_EMAIL },
  getUrl: (email) => (isValidEmail(email) ? `mailto:${email}` : ''),
  Icon: MailIcon,
  labelKey: 'app_send_email_to',
  testId: 'card-button-mail-address-email',
};

const ROWS: readonly ContactRow[] = [
  { field: 'contact', Icon: PersonIcon, labelKey: 'mdx_contact' },
  {
    field: 'telOffice',
    action: createCall('office', events.PHONE_CALL_ACTION_ADDRESS_OFFICE),
    Icon: PhoneIcon,
    labelKey: 'cvl_address_office',
  },
  {
    field: 'telMobile',
    action: createCall('mobile', events.PHONE_CALL_ACTION_ADDRESS_MOBILE),
    labelKey: 'cvl_address_tel_mobile',
  },
  {
    field: 'telPrivate',
    action: createCall('private', events.PHONE_CALL_ACTION_ADDRESS_PRIVATE),
    labelKey: 'cvl_address_tel_private',
  },
  { field: 'fax', Icon: PrintIcon, labelKey: 'cvl_address_fax' },
  { field: 'email', action: MAIL, Icon: MailIcon, labelKey: 'cvl_address_email' },
];

export function AddressContactCard({ address }: { address: Address }) {
  const { translate } = useIntl();
  const iconProps = getActionIconProps(useTheme());

  const getControl = ({ getUrl, Icon, labelKey, ...control }: ContactAction, value: string) => {
    const url = getUrl(value);
    if (url === '') return undefined;
    return {
      ...control,
      accessibilityLabel: translate(labelKey, { value }),
      icon: <Icon {...iconProps} />,
      onPress: () => openURL(url),
    };
  };

  return (
    <TitledCard testId="address-contact-card" titleKey="mdx_contact">
      {ROWS.map(({ action, field, ...row }, index) => (
        <LabelledCardRow
          key={field}
          {...row}
          controls={[action && getControl(action, address[field] ?? '')]}
          showSeparator={index > 0}
        >
          <StyledCardRowText>{address[field]}</StyledCardRowText>
        </LabelledCardRow>
      ))}
    </TitledCard>
  );
}
