import { useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { selectObjectsLoadStatus } from '@/objects/state/objectsLoadStatus';
import { prepareObjectsToPick } from '@/objects/state/objectsToPick';
import { ObjectsList } from '@/objects/widgets/list/ObjectsList';
import { StyledKeyboardAvoidingView } from '@/ui/controls/StyledKeyboardAvoidingView';
import { Header } from '@/ui/layout/Header';
import { LoadFailure } from '@/ui/layout/LoadFailure';
import { useSearchedList } from '@/ui/lists/useSearchedList';
import { selectMessagesModuleCreateChatObjects } from '../state/messageVehicles';
import { selectSearchTerm } from '../state/textMessagesSmartFilter';
import { MessagesSearchBarConnected } from '../widgets/MessagesSearchBarConnected';
import { useOpenConversation } from '../widgets/useOpenConversation';

/** Picks the vehicle to write to. */
export default function MessagesCreate() {
  const { translate } = useIntl();
  const loadStatus = useSelector(selectObjectsLoadStatus);
  const { items, list, listNumber, searchTerm } = useSearchedList(
    useSelector(selectMessagesModuleCreateChatObjects),
    useSelector(selectSearchTerm),
  );
  const openConversation = useOpenConversation();
  return (
    <StyledKeyboardAvoidingView>
      <Header title={translate('cvl_new_message')} />
      <MessagesSearchBarConnected prepareSearch={prepareObjectsToPick} showFilter={false} />
      {loadStatus === 'failed' ? (
        <LoadFailure />
      ) : (
        <ObjectsList
          isFetching={loadStatus === 'loading'}
          key={listNumber}
          objectIds={items}
          onSelectionChange={openConversation}
          ref={list}
          searchTerm={searchTerm}
        />
      )}
    </StyledKeyboardAvoidingView>
  );
}
