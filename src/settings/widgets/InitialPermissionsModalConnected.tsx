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
import {
  getModuleNameFromRouteName,
  isValidRouteName,
  NAVIGATOR_MODULE_NAMES,
} from '@/navigation/model/names';
import { selectNavigationRouteName } from '@/navigation/state/navigation';
import { StyledModalConnected } from '@/navigation/widgets/StyledModalConnected';
import {
  selectIsPushNotificationsAccepted,
  toggleIsPushNotificationsAccepted,
} from '@/push/state/pushNotificationSettings';
import { StyledButtonPrimary } from '@/ui/controls/StyledButtonPrimary';
import { ConsentText } from './ConsentText';
import { InitialPermissionsRow } from './InitialPermissionsRow';

const { AUTH_MODULE, LITE_MODULE } = NAVIGATOR_MODULE_NAMES;

/** True while the app is still loading, and on the sign-in and lite screens. */
const canNotDisplayInitialPermissions = (routeName: string): boolean =>
  !isValidRouteName(routeName) ||
  [AUTH_MODULE, LITE_MODULE].some((name) => name === getModuleNameFromRouteName(routeName));

const styles = StyleSheet.create({ button: { alignSelf: 'flex-end' } });

/** The consent prompt shown once, after the user's first sign-in. */
export function InitialPermissionsModalConnected() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const routeName = useSelector(selectNavigationRouteName);
  const isLite = useSelector(selectHasLiteControlFlag);
  const didAsk = useSelector(selectDidAskForInitialPermissions);
  const isPrivacyPolicyAccepted = useSelector(selectIsPrivacyPolicyAccepted);
  const hasPush = useSelector(selectHasViewPushNotificationsControlFlag);
  const isPushAccepted = useSelector(selectIsPushNotificationsAccepted);
  if (didAsk || isLite || canNotDisplayInitialPermissions(routeName)) return null;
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
