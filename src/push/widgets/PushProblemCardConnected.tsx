/*
 * Picks at most one hint about a push problem, or renders nothing. The order of the checks decides
 * which one wins: first the 'previousUser' failure, then a refused permission, then a failed load
 * or another failure. The first two show even if push is not accepted; the last needs acceptance
 * and offers a retry.
 */
import { useDispatch, useSelector } from 'react-redux';
import { logger } from '@/core/logger';
import { useIntl } from '@/intl/model/useIntl';
import { openSettings } from '@/platform/links';
import { StyledHyperlinkText } from '@/ui/base/StyledHyperlinkText';
import { refreshPushNotificationRegistration } from '../state/pushNotificationDevice';
import { selectIsPushNotificationsAccepted } from '../state/pushNotificationSettings';
import {
  selectPushNotificationFailure,
  selectPushNotificationPermission,
} from '../state/pushNotificationStatus';
import {
  pushNotificationSubscriptionsResource,
  selectHaveSubscriptionsFailed,
} from '../state/pushNotificationSubscriptions';
import { PushHint } from './PushHint';

/** Explains why notifications cannot arrive, or why the switches do not show the user's topics. */
export function PushProblemCardConnected() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const failure = useSelector(selectPushNotificationFailure);
  const isPermitted = useSelector(selectPushNotificationPermission);
  const isAccepted = useSelector(selectIsPushNotificationsAccepted);
  const hasLoadFailed = useSelector(selectHaveSubscriptionsFailed);
  const header = translate('cvl_settings_push_notifications_not_available');

  if (failure === 'previousUser') {
    return <PushHint header={header} text={translate('app_push_previous_user')} />;
  }
  // Compared with false and not negated, so a permission that is null or undefined is not taken
  // for a refusal.
  if (isPermitted === false) {
    return (
      <PushHint
        action={
          <StyledHyperlinkText
            onPress={() => openSettings().catch(logger.warn)}
            text={translate('cvl_open_system_settings')}
          />
        }
        header={header}
        text={translate('cvl_settings_push_notifications_not_available_desc')}
      />
    );
  }
  // `hasLoadFailed` already includes acceptance but `failure` does not, so it is tested for both.
  if (!isAccepted || !(hasLoadFailed || failure)) return null;
  return (
    <PushHint
      action={
        <StyledHyperlinkText
          onPress={() => {
            // Either the registration or the loading of the records may have failed, so a retry
            // starts both.
            dispatch(refreshPushNotificationRegistration());
            dispatch(pushNotificationSubscriptionsResource.request());
          }}
          text={translate('cvl_try_again')}
        />
      }
      text={translate('cvl_service_unavailable')}
    />
  );
}
