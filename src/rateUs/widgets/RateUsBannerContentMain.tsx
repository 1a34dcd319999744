import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import {
  RATE_US,
  RATE_US_CANCEL,
  RATE_US_LATER,
  RATE_US_NO,
  RATE_US_YES,
} from '@/core/analyticsEvents';
import { useIntl } from '@/intl/model/useIntl';
import { BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { StyledBottomButtonBar } from '@/ui/controls/StyledBottomButtonBar';
import { StyledButton } from '@/ui/controls/StyledButton';
import { StarsIcon } from '@/ui/icons/StarsIcon';
import {
  handlePositiveUserRating,
  toggleRateUsFeedbackVisibility,
  updateRateUsBannerState,
} from '../state/rateUs';
import { RateUsMessage } from './RateUsMessage';

const BUTTONS = {
  cancel: { eventParams: RATE_US_CANCEL, text: 'cvl_cancel' },
  no: {
    action: () => toggleRateUsFeedbackVisibility(true),
    eventParams: RATE_US_NO,
    text: 'cvl_no',
  },
  later: {
    action: () => updateRateUsBannerState('later'),
    eventParams: RATE_US_LATER,
    text: 'cvl_rate_later',
  },
  yes: { action: () => handlePositiveUserRating(), eventParams: RATE_US_YES, text: 'cvl_yes' },
};

/** The question. In a dialog, which passes `onClose`, "cancel" replaces "later". */
export function RateUsBannerContentMain({ onClose }: { onClose?: () => void }) {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const names = onClose ? (['cancel', 'no', 'yes'] as const) : (['no', 'later', 'yes'] as const);
  return (
    <>
      <RateUsMessage Icon={StarsIcon} textKey="cvl_rate_info" />
      <StyledBottomButtonBar isSmall>
        {names.map((name) => (
          <StyledButton
            buttonType={name === 'yes' ? BUTTON_TYPES.PRIMARY : BUTTON_TYPES.DEFAULT}
            event={RATE_US}
            eventParams={BUTTONS[name].eventParams}
            key={name}
            onPress={() => {
              onClose?.();
              if (name !== 'cancel') dispatch(BUTTONS[name].action());
            }}
            style={styles.button}
            testId={`rate-us-${name}-button`}
          >
            {translate(BUTTONS[name].text)}
          </StyledButton>
        ))}
      </StyledBottomButtonBar>
    </>
  );
}

// All three fit on a narrow phone.
const styles = StyleSheet.create({ button: { paddingHorizontal: 14 } });
