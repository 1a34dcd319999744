import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { selectHasMessagesControlFlag } from '@/account/state/permissions';
import { useIntl } from '@/intl/model/useIntl';
import { useObjectsData } from '@/objects/widgets/useObjectsData';
import { RateUsBannerCardConnected } from '@/rateUs/widgets/RateUsBannerCardConnected';
import { StyledKeyboardAvoidingView } from '@/ui/controls/StyledKeyboardAvoidingView';
import { LockIcon } from '@/ui/icons/LockIcon';
import { EmptyState } from '@/ui/layout/EmptyState';
import { Header } from '@/ui/layout/Header';
import { prepareChatListSearch } from '../state/chatList';
import { requestTextMessages } from '../state/textMessages';
import { MessagesFabConnected } from '../widgets/list/MessagesFabConnected';
import { MessagesListConnected } from '../widgets/list/MessagesListConnected';
import { MessagesSearchBarConnected } from '../widgets/MessagesSearchBarConnected';
import { useMessagesData } from '../widgets/useMessagesData';

export default function MessagesMain() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const isAllowed = useSelector(selectHasMessagesControlFlag);
  const refreshObjects = useObjectsData();
  useMessagesData();
  return (
    <StyledKeyboardAvoidingView>
      <Header title={translate('cvl_all_messages')} />
      {isAllowed ? (
        <View style={styles.content}>
          <MessagesSearchBarConnected prepareSearch={prepareChatListSearch} showFilter />
          <RateUsBannerCardConnected />
          <MessagesListConnected
            onRefresh={() => {
              dispatch(requestTextMessages());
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
