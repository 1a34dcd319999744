/*
 * Shows a topic as a card with a switch and a link to its filter screen, which also tells how many
 * vehicles are covered. Both values prefer a pending write, so the card follows the user's choice
 * at once. The coverage also decides what to load: a limited topic asks for vehicles and groups,
 * and its 'unknown' becomes a count when they are there.
 */
import { StyleSheet, View } from 'react-native';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { useResources } from '@/sync/widgets/useResources';
import { Touchable } from '@/ui/base/Touchable';
import { SwitchToggle } from '@/ui/controls/SwitchToggle';
import { SettingsCardRow } from '@/ui/filters/SettingsCardRow';
import { ArrowRightIcon } from '@/ui/icons/ArrowRightIcon';
import { StyledCard } from '@/ui/layout/StyledCard';
import { StyledCardHeader } from '@/ui/layout/StyledCardHeader';
import type { Topic } from '../model/topics';
import { selectIsPushNotificationsAccepted } from '../state/pushNotificationSettings';
import { selectIsTopicEnabled, switchTopics } from '../state/pushNotificationSubscriptions';
import { LIMIT_RESOURCES, selectTopicCoverage } from '../state/topicCoverage';
import { FilterMark } from './FilterMark';

const styles = StyleSheet.create({ arrow: { paddingRight: 8 } });

/** Switches one topic, and shows for how many vehicles it applies. */
export function TopicCardConnected({ topic: entry }: { topic: Topic }) {
  const { description, title, topic } = entry;
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const isAccepted = useSelector(selectIsPushNotificationsAccepted);
  const isEnabled = useSelector((state: State) => selectIsTopicEnabled(state, topic));
  // A counted topic gives a new object on each call. `shallowEqual` compares count and total;
  // without it, every store change would render the card again.
  const coverage = useSelector((state: State) => selectTopicCoverage(state, topic), shallowEqual);
  // Also narrows the type of `coverage` below. The filter mark needs a count that differs from the
  // total, so 12 of 12 shows none.
  const isCounted = typeof coverage === 'object';
  // A hook has to run on every render, so an unlimited topic passes an empty list instead of
  // skipping the call.
  useResources(isCounted || coverage === 'unknown' ? LIMIT_RESOURCES : [], { reuse: true });

  // Only the link needs the topic to be on. The switch depends on acceptance alone, or a topic
  // that is off could not be turned on.
  const isActive = isAccepted && isEnabled;
  // A count of 3 and a total of 12 give "3 / 12" and the word for vehicles; 'unknown' gives a
  // dash.
  const counter = isCounted
    ? `${coverage.count} / ${coverage.total} ${translate('cvl_vehicles')}`
    : coverage === 'unknown'
      ? HTML_ENTITIES.MDASH
      : translate(coverage === 'all' ? 'cvl_vehicles_all' : 'cvl_no_vehicles');
  return (
    <StyledCard disabled={!isAccepted}>
      <StyledCardHeader>{translate(title)}</StyledCardHeader>
      <SettingsCardRow
        control={
          <SwitchToggle
            accessibilityLabel={translate(title)}
            disabled={!isAccepted}
            onPress={() => dispatch(switchTopics([entry], !isEnabled))}
            value={isEnabled}
          />
        }
        description={description && translate(description)}
        label={translate('cvl_allow_notifications')}
      />
      <Touchable
        disabled={!isActive}
        onPress={() => navigationService.navigate('settings/pushnotifications/filter', { topic })}
        testId="show-filter-button"
      >
        <SettingsCardRow
          control={
            <View style={styles.arrow}>
              <FilterMark
                Icon={ArrowRightIcon}
                isActive={isCounted && coverage.count !== coverage.total}
              />
            </View>
          }
          disabled={!isActive}
          label={counter}
          labelDescription={translate('cvl_enabled_for')}
          showSeparator
        />
      </Touchable>
    </StyledCard>
  );
}
