/*
 * Lets the user change the analytics consent later from the settings. It uses the same selector,
 * toggle action and text keys as the privacy row of the first-run modal, so the two places show
 * one shared choice and the same wording.
 */
import { useDispatch, useSelector } from 'react-redux';
import {
  selectIsPrivacyPolicyAccepted,
  toggleIsPrivacyPolicyAccepted,
} from '@/core/state/settingsModule';
import { useIntl } from '@/intl/model/useIntl';
import { SwitchToggle } from '@/ui/controls/SwitchToggle';
import { SettingsCardRow } from '@/ui/filters/SettingsCardRow';
import { StyledCard } from '@/ui/layout/StyledCard';
import { StyledCardHeader } from '@/ui/layout/StyledCardHeader';
import { ConsentText } from './ConsentText';

export function SettingsAnalyticsCardConnected() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  // The switch has no state of its own: a press dispatches the toggle, and the new value arrives
  // through this selector.
  const isAccepted = useSelector(selectIsPrivacyPolicyAccepted);
  // Kept in a variable because the row and the switch's accessibility label both need it.
  const label = translate('cvl_improvements_btn-text');
  return (
    <StyledCard>
      <StyledCardHeader>{translate('cvl_improvements_title')}</StyledCardHeader>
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
