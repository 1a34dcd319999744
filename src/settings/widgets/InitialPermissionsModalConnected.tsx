/*
 * Asks for consent with one switch row per topic, in a modal whose presence is derived entirely
 * from the store. The switches dispatch as soon as they are flipped, so the choices are not held
 * back until the button is pressed. The button dispatches only the flag that the early return
 * reads, and a true flag removes the modal.
 */
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import {
  selectHasLiteControlFlag,
  selectHasViewPushNotificationsControlFlag,
} from '@/account/state/permissions';
import {
  selectDidAskForInitialPermissions,
  selectIsPrivacyPolicyAccepted,
  toggleDidAskForInitialPermissions,
  toggleIsPrivacyPolicyAccepted,
} from '@/core/state/settingsModule';
import { useIntl } from '@/intl/model/useIntl';
import { selectAreTabsShown } from '@/navigation/state/navigation';
import { StyledModalConnected } from '@/navigation/widgets/StyledModalConnected';
import {
  selectIsPushNotificationsAccepted,
  toggleIsPushNotificationsAccepted,
} from '@/push/state/pushNotificationSettings';
import { StyledButtonPrimary } from '@/ui/controls/StyledButtonPrimary';
import { ConsentText } from './ConsentText';
import { InitialPermissionsRow } from './InitialPermissionsRow';

const styles = StyleSheet.create({ button: { alignSelf: 'flex-end' } });

/** The consent prompt shown once, after the user's first sign-in. */
export function InitialPermissionsModalConnected() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const areTabsShown = useSelector(selectAreTabsShown);
  const isLite = useSelector(selectHasLiteControlFlag);
  const didAsk = useSelector(selectDidAskForInitialPermissions);
  // Shown as stored, whatever it is when the modal opens; the settings card for analytics reads
  // and toggles the same value.
  const isPrivacyPolicyAccepted = useSelector(selectIsPrivacyPolicyAccepted);
  // Without this control flag the push row is left out and the privacy row stands alone.
  const hasPush = useSelector(selectHasViewPushNotificationsControlFlag);
  const isPushAccepted = useSelector(selectIsPushNotificationsAccepted);
  // The return comes after the last hook because React needs the same hooks in the same order on
  // each render. One condition is enough to hide the modal: on the route `objects`, still loading,
  // the tabs are not shown, so the result is null although `didAsk` is false. `visible` is
  // constant below, so this line is what opens and closes the modal.
  if (didAsk || isLite || !areTabsShown) return null;
  return (
    <StyledModalConnected testId="initial-permission-modal" visible>
      {hasPush && (
        <InitialPermissionsRow
          headline={translate('cvl_settings_push_notifications_title')}
          label={translate('cvl_settings_push_notifications_enable_general')}
          onToggle={() => dispatch(toggleIsPushNotificationsAccepted())}
          value={isPushAccepted}
        >
          <ConsentText textKey="cvl_settings_push_notifications_enable_general_desc" />
        </InitialPermissionsRow>
      )}
      <InitialPermissionsRow
        headline={translate('cvl_improvements_title')}
        label={translate('cvl_improvements_btn-text')}
        onToggle={() => dispatch(toggleIsPrivacyPolicyAccepted())}
        value={isPrivacyPolicyAccepted}
      >
        <ConsentText textKey="cvl_improvements_text" />
      </InitialPermissionsRow>
      <StyledButtonPrimary
        onPress={() => dispatch(toggleDidAskForInitialPermissions())}
        style={styles.button}
        testId="initial-permission_okay-button"
      >
        {translate('mdx_okay')}
      </StyledButtonPrimary>
    </StyledModalConnected>
  );
}
