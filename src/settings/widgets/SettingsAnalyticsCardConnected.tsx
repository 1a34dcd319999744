import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import {
  selectIsPrivacyPolicyAccepted,
  toggleIsPrivacyPolicyAccepted,
} from '@/core/state/settingsModule';
import { useIntl } from '@/intl/model/useIntl';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { SwitchToggle } from '@/ui/controls/SwitchToggle';
import { SettingsCardRow } from '@/ui/filters/SettingsCardRow';
import { StyledCard } from '@/ui/layout/StyledCard';
import { ConsentText } from './ConsentText';

const createStyles = (theme: Theme) =>
  StyleSheet.create({ card: { paddingTop: px(theme.gridGutter) } });

/** Has no headline, because it would repeat the heading of its group. */
export function SettingsAnalyticsCardConnected() {
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const isAccepted = useSelector(selectIsPrivacyPolicyAccepted);
  const label = translate('cvl_improvements_btn-text');
  return (
    <StyledCard style={styles.card}>
      <SettingsCardRow
        control={
          <SwitchToggle
            accessibilityLabel={label}
            onToggle={() => dispatch(toggleIsPrivacyPolicyAccepted())}
            value={isAccepted}
          />
        }
        label={label}
      >
        <ConsentText textKey="cvl_improvements_text" />
      </SettingsCardRow>
    </StyledCard>
  );
}
