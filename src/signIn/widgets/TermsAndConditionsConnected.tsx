import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { selectAppNetworkIsConnected } from '@/core/state/app';
import { useIntl } from '@/intl/model/useIntl';
import {
  selectLegalTermsTermsAndConditionsAccepted,
  toggleTermsAndConditionsAccepted,
} from '@/settings/state/legalTerms';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { openTermsAndConditionsLink } from '@/ui/base/links';
import { SelectableText } from '@/ui/base/SelectableText';
import { StyledHyperlinkText } from '@/ui/base/StyledHyperlinkText';
import { getTestId } from '@/ui/base/testId';
import { SwitchToggle } from '@/ui/controls/SwitchToggle';

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    text: { color: theme.authViewTextColor },
    accept: {
      alignItems: 'center',
      flexDirection: 'row',
      gap: px(theme.gridGutter),
      marginVertical: px(theme.gridGutter),
    },
    label: { color: theme.authViewTextColor, flex: 1 },
  });

export function TermsAndConditionsConnected() {
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const isAccepted = useSelector(selectLegalTermsTermsAndConditionsAccepted);
  const isConnected = useSelector(selectAppNetworkIsConnected);
  const label = translate('cvl_terms-and-condition_btn-text');
  return (
    <View {...getTestId('accept-terms-and-conditions-section')}>
      <SelectableText style={styles.text}>
        {translate('cvl_terms-and-condition_text', {
          terms_and_conditions: (
            <StyledHyperlinkText
              disabled={!isConnected}
              key="link"
              onPress={openTermsAndConditionsLink}
              text={translate('cvl_terms-and-condition_text-link')}
            />
          ),
        })}
      </SelectableText>
      <View style={styles.accept}>
        <SwitchToggle
          accessibilityLabel={label}
          onToggle={(value) => dispatch(toggleTermsAndConditionsAccepted(value))}
          testId="switch-toggle-button-terms-and-conditions"
          value={isAccepted}
        />
        <SelectableText style={styles.label}>{label}</SelectableText>
      </View>
    </View>
  );
}
