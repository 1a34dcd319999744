import { useDispatch, useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { LabelButtonGroup } from '@/ui/controls/LabelButtonGroup';
import { SmartFilterScrollView } from '@/ui/filters/SmartFilterScrollView';
import { SmartFilterShowScreenButton } from '@/ui/filters/SmartFilterShowScreenButton';
import { SmartFilterTabs } from '@/ui/filters/SmartFilterTabs';
import { SortableGroupCard } from '@/ui/filters/SortableGroupCard';
import { TextMessageType } from '@/vocabulary/messages';
import { selectTextMessagesSmartFilterObjectsFilterCounter } from '../state/messageVehicles';
import {
  changeFilters,
  changeSelectedSorting,
  changeSelectedTabId,
  selectFilters,
  selectSelectedObjectIds,
  selectSelectedSorting,
  selectSelectedTabId,
} from '../state/textMessagesSmartFilter';
import { MessagesFilterScreenConnected } from '../widgets/MessagesFilterScreenConnected';

const TYPE_LABELS = [
  [TextMessageType.TEXT, 'cvl_text'],
  [TextMessageType.TEXT_STATUS, 'cvl_status'],
  [TextMessageType.ORDER_STATUS, 'mdx_order'],
] as const;

function FilterTab() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const filters = useSelector(selectFilters);
  return (
    <SmartFilterScrollView>
      <SmartFilterShowScreenButton
        counter={useSelector(selectTextMessagesSmartFilterObjectsFilterCounter)}
        onPress={() => navigationService.navigate('messages/filter/objects')}
        showFilterActive={useSelector(selectSelectedObjectIds).length > 0}
        text={translate('cvl_vehicles')}
      />
      <LabelButtonGroup
        buttons={TYPE_LABELS.map(([type, labelKey]) => ({
          isActive: filters[type],
          onPress: () => dispatch(changeFilters(type)),
          text: translate(labelKey),
        }))}
        headline={translate('cvl_message_type')}
      />
    </SmartFilterScrollView>
  );
}

function OptionsTab() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const sortings = useSelector(selectSelectedSorting);
  return (
    <SmartFilterScrollView>
      <SortableGroupCard
        buttons={sortings.map((key) => ({
          key,
          text: translate(`cvl_message_sorting_type_${key.toLowerCase()}`),
        }))}
        description={translate('cvl_message_sorting_description')}
        headline={translate('cvl_sorting')}
        onChange={(sorting, position) => dispatch(changeSelectedSorting(sorting, position))}
        order={sortings}
      />
    </SmartFilterScrollView>
  );
}

export default function MessagesFilter() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const tabId = useSelector(selectSelectedTabId);
  return (
    <MessagesFilterScreenConnected
      onShow={navigationService.back}
      title={translate('cvl_filter_options')}
    >
      <SmartFilterTabs
        filter={<FilterTab />}
        onChange={(id) => dispatch(changeSelectedTabId(id))}
        options={<OptionsTab />}
        selectedTabId={tabId}
      />
    </MessagesFilterScreenConnected>
  );
}
