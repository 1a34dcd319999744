/*
 * Shows the entry screen of the push settings, with a row for each permitted category. If the
 * subscriptions could not be loaded, the rows disappear; if notifications are not accepted or not
 * available, they stay visible but disabled. The problem and accept cards are outside that
 * condition, so they are rendered in either case.
 */
import { useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { Navigation } from '@/settings/widgets/Navigation';
import { SettingsContent } from '@/settings/widgets/SettingsContent';
import { selectCategories } from '../state/categories';
import { selectIsPushNotificationsAccepted } from '../state/pushNotificationSettings';
import { selectIsPushAvailable } from '../state/pushNotificationStatus';
import { selectHaveSubscriptionsFailed } from '../state/pushNotificationSubscriptions';
import { CategoryRowConnected } from '../widgets/CategoryRowConnected';
import { PushAcceptCardConnected } from '../widgets/PushAcceptCardConnected';
import { PushProblemCardConnected } from '../widgets/PushProblemCardConnected';

export default function PushSettings() {
  const { translate } = useIntl();
  const categories = useSelector(selectCategories);
  const isAccepted = useSelector(selectIsPushNotificationsAccepted);
  // Stays true while the system's permission is unread and after a failed request, so neither
  // disables the rows.
  const isAvailable = useSelector(selectIsPushAvailable);
  const hasFailed = useSelector(selectHaveSubscriptionsFailed);
  return (
    <SettingsContent title={translate('cvl_settings_push_notifications_title')}>
      <PushProblemCardConnected />
      <PushAcceptCardConnected />
      {!hasFailed && (
        <Navigation>
          {categories.map((category) => (
            <CategoryRowConnected
              category={category}
              disabled={!isAccepted || !isAvailable}
              key={category.id}
            />
          ))}
        </Navigation>
      )}
    </SettingsContent>
  );
}
