import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { RATE_US, RATE_US_ABORT_FEEDBACK, RATE_US_SEND_FEEDBACK } from '@/core/analyticsEvents';
import { useIntl } from '@/intl/model/useIntl';
import { protectInput } from '@/platform/restart';
import { trackEvent } from '@/platform/trackEvent';
import { selectAuthAccessToken } from '@/server/state/auth';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { StyledBottomButtonBar } from '@/ui/controls/StyledBottomButtonBar';
import { StyledButtonPrimary } from '@/ui/controls/StyledButtonPrimary';
import { TextInput } from '@/ui/controls/TextInput';
import { READABLE_WIDTH } from '@/ui/layout/StyledTabContent';
import { FullScreenDialog } from '@/ui/overlays/FullScreenDialog';
import {
  selectRateUsFeedbackVisible,
  selectUnsentFeedback,
  sendRateUsFeedback,
  toggleRateUsFeedbackVisibility,
} from '../state/rateUs';

const TEST_ID = 'rate-us-feedback';
const MAX_LENGTH = 2000;
/** Only users who said "no" get here. */
const RATING = 1;

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    content: {
      alignSelf: 'center',
      gap: 2 * px(theme.gridGutter),
      maxWidth: READABLE_WIDTH,
      paddingBottom: 2 * px(theme.gridGutter),
      paddingHorizontal: 2 * px(theme.gridGutter),
      width: '100%',
    },
    headline: { ...theme.fonts.mediumTitle, textAlign: 'center', textTransform: 'uppercase' },
    description: theme.fonts.bigBody,
  });

function RateUsFeedback() {
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const [comment, setComment] = useState(useSelector(selectUnsentFeedback));
  const isEmpty = comment.trim() === '';
  useEffect(() => (isEmpty ? undefined : protectInput()), [isEmpty]);
  const close = () => {
    dispatch(toggleRateUsFeedbackVisibility(false));
    trackEvent(RATE_US, RATE_US_ABORT_FEEDBACK);
  };
  return (
    <FullScreenDialog onClose={close} testId={TEST_ID}>
      <ScrollView
        bounces={false}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
      >
        <Text accessibilityRole="header" style={styles.headline}>
          {translate('cvl_rate_feedback_header')}
        </Text>
        <Text style={styles.description}>{translate('cvl_rate_feedback_description')}</Text>
        <TextInput
          accessibilityLabel={translate('cvl_rate_feedback_header')}
          defaultValue={comment}
          maxLength={MAX_LENGTH}
          numberOfLines={8}
          onChange={setComment}
          onChangeDelay={0}
          testId={`${TEST_ID}-input`}
        />
      </ScrollView>
      <StyledBottomButtonBar>
        <StyledButtonPrimary
          disabled={isEmpty}
          event={RATE_US}
          eventParams={RATE_US_SEND_FEEDBACK}
          onPress={() => dispatch(sendRateUsFeedback(RATING, comment))}
          testId={`${TEST_ID}-submit-button`}
        >
          {translate('cvl_rate_feedback_submit')}
        </StyledButtonPrimary>
      </StyledBottomButtonBar>
    </FullScreenDialog>
  );
}

export function RateUsFeedbackConnected() {
  const isVisible = useSelector(selectRateUsFeedbackVisible);
  const isSignedIn = Boolean(useSelector(selectAuthAccessToken));
  return isVisible && isSignedIn ? <RateUsFeedback /> : null;
}
