/*
 * Shows the card with the main push switch, its consent text and, if the user may see it, a link
 * that opens the wizard. What is shown comes from selectors, and the switch and the link only
 * dispatch actions, so the card keeps no state of its own. The link goes away while the
 * subscriptions have failed to load.
 */
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { ConsentText } from '@/settings/widgets/ConsentText';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { StyledHyperlinkText } from '@/ui/base/StyledHyperlinkText';
import { Text } from '@/ui/base/Text';
import { SwitchToggle } from '@/ui/controls/SwitchToggle';
import { SettingsCardRow } from '@/ui/filters/SettingsCardRow';
import { StyledCard } from '@/ui/layout/StyledCard';
import { StyledCardHeader } from '@/ui/layout/StyledCardHeader';
import {
  selectIsPushNotificationsAccepted,
  toggleIsPushNotificationsAccepted,
} from '../state/pushNotificationSettings';
import { selectIsPushAvailable } from '../state/pushNotificationStatus';
import { selectHaveSubscriptionsFailed } from '../state/pushNotificationSubscriptions';
import {
  selectCanShowPushNotificationWizard,
  showPushNotificationWizard,
} from '../state/pushNotificationWizard';

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    help: {
      ...theme.fonts.regularBody,
      color: theme.cardTextSmallColor,
      marginTop: px(theme.gridGutter),
    },
  });

/** The main switch. It can always be turned off, even without the system's permission. */
export function PushAcceptCardConnected() {
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const isAccepted = useSelector(selectIsPushNotificationsAccepted);
  const isAvailable = useSelector(selectIsPushAvailable);
  // This already includes acceptance, so the link disappears when the switch is turned off. The
  // link opens the wizard without its intro.
  const canShowWizard = useSelector(selectCanShowPushNotificationWizard);
  // After a failed load the topics would read as off, and the wizard would start from that wrong
  // picture, so the link is hidden.
  const hasFailed = useSelector(selectHaveSubscriptionsFailed);
  // Unavailable and off locks the card; unavailable and on leaves it usable. Turning the switch
  // off in that second case therefore locks it until push is available again.
  const isDisabled = !isAvailable && !isAccepted;
  // Used twice: as the visible text of the row and as the accessibility label of the switch, which
  // has no text itself.
  const label = translate('cvl_settings_push_notifications_enable_general');
  return (
    <StyledCard disabled={isDisabled}>
      <StyledCardHeader>{translate('cvl_settings_push_notifications_general')}</StyledCardHeader>
      <SettingsCardRow
        control={
          <SwitchToggle
            accessibilityLabel={label}
            disabled={isDisabled}
            onPress={() => dispatch(toggleIsPushNotificationsAccepted())}
            value={isAccepted}
          />
        }
        label={label}
      >
        <ConsentText textKey="cvl_settings_push_notifications_enable_general_desc" />
        {canShowWizard && !hasFailed && (
          <Text style={styles.help}>
            {translate('cvl_settings_push_notifications_need_help', {
              show_welcome_wizard: (
                <StyledHyperlinkText
                  key="link"
                  onPress={() => dispatch(showPushNotificationWizard({ withIntro: false }))}
                  testId="show-welcome-wizard-link"
                  text={translate('cvl_settings_push_notifications_need_help_link')}
                />
              ),
            })}
          </Text>
        )}
      </SettingsCardRow>
    </StyledCard>
  );
}
