import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectHasMessagesControlFlag } from '@/account/state/permissions';
import { rovantaUsersResource } from '@/account/state/rovantaUsers';
import { useIntl } from '@/intl/model/useIntl';
import { useObjectsData } from '@/objects/widgets/useObjectsData';
import { RateUsBannerCardConnected } from '@/rateUs/widgets/RateUsBannerCardConnected';
import { useResources } from '@/sync/widgets/useResources';
import { StyledKeyboardAvoidingView } from '@/ui/controls/StyledKeyboardAvoidingView';
import { LockIcon } from '@/ui/icons/LockIcon';
import { EmptyState } from '@/ui/layout/EmptyState';
import { Header } from '@/ui/layout/Header';
import { prepareChatListSearch } from '../state/chatList';
import { textMessagesResource } from '../state/textMessages';
import { MessagesFabConnected } from '../widgets/list/MessagesFabConnected';
import { MessagesListConnected } from '../widgets/list/MessagesListConnected';
import { MessagesSearchBarConnected } from '../widgets/MessagesSearchBarConnected';

export default function MessagesMain() {
  const { translate } = useIntl();
  const isAllowed = useSelector(selectHasMessagesControlFlag);
  const refreshObjects = useObjectsData();
  const refreshMessages = useResources([textMessagesResource, rovantaUsersResource]);
  return (
    <StyledKeyboardAvoidingView>
      <Header title={translate('cvl_all_messages')} />
      {isAllowed ? (
        <View style={styles.content}>
          <MessagesSearchBarConnected prepareSearch={prepareChatListSearch} showFilter />
          <RateUsBannerCardConnected />
          <MessagesListConnected
            onRefresh={() => {
              refreshMessages();
              refreshObjects();
            }}
          />
          <MessagesFabConnected />
        </View>
      ) : (
        <EmptyState icon={LockIcon} textKey="cvl_textmessages_read_write_not_available" />
      )}
    </StyledKeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
