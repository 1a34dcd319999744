import type { StyleProp, TextStyle } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import { openCustomerSupportLink } from './links';
import { StyledHyperlinkText } from './StyledHyperlinkText';

interface CustomerSupportLinkProps {
  disabled?: boolean;
  style?: StyleProp<TextStyle>;
}

export function CustomerSupportLink(props: CustomerSupportLinkProps) {
  const { translate } = useIntl();
  return (
    <StyledHyperlinkText
      {...props}
      onPress={openCustomerSupportLink}
      text={translate('cvl_customer-support-link')}
    />
  );
}
