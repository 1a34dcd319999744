/*
 * Shows one category's topics as cards, with the same component for every category route. If the
 * subscriptions could not be loaded, the cards are left out and the problem card remains to
 * explain it.
 */
import { useRoute } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { SettingsContent } from '@/settings/widgets/SettingsContent';
import { getCategoryRoute } from '../model/topics';
import { selectCategories } from '../state/categories';
import { selectHaveSubscriptionsFailed } from '../state/pushNotificationSubscriptions';
import { PushHint } from '../widgets/PushHint';
import { PushProblemCardConnected } from '../widgets/PushProblemCardConnected';
import { TopicCardConnected } from '../widgets/TopicCardConnected';

/** The topics of the category that the route names. Empty if its permission is withdrawn meanwhile. */
export default function PushCategory() {
  const { translate } = useIntl();
  const { name } = useRoute();
  const hasFailed = useSelector(selectHaveSubscriptionsFailed);
  // Searches the permitted categories, not the whole table, so a withdrawn one is `undefined` here
  // and the screen falls back to the general title without hint or cards.
  const category = useSelector(selectCategories).find((each) => getCategoryRoute(each) === name);
  return (
    <SettingsContent title={translate(category?.title ?? 'cvl_settings_push_notifications_title')}>
      {category?.hint ? <PushHint text={translate(category.hint)} /> : null}
      <PushProblemCardConnected />
      {!hasFailed &&
        category?.topics.map((topic) => <TopicCardConnected key={topic.topic} topic={topic} />)}
    </SettingsContent>
  );
}
