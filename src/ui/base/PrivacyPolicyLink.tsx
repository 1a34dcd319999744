import type { StyleProp, TextStyle } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import { openPrivacyLink } from './links';
import { StyledHyperlinkText } from './StyledHyperlinkText';

interface PrivacyPolicyLinkProps {
  disabled?: boolean;
  style?: StyleProp<TextStyle>;
}

export function PrivacyPolicyLink(props: PrivacyPolicyLinkProps) {
  const { translate } = useIntl();
  return (
    <StyledHyperlinkText
      {...props}
      onPress={openPrivacyLink}
      testId="privacy-policy-link"
      text={translate('cvl_improvements_text-link')}
    />
  );
}
