import { useDispatch } from 'react-redux';
import { navigationService } from '@/navigation/model/navigationService';
import { changeMessageModuleSelectedObjectId } from '../state/messagesModule';

export function useOpenConversation(): (objectId: string) => void {
  const dispatch = useDispatch();
  return (objectId) => {
    dispatch(changeMessageModuleSelectedObjectId(objectId));
    navigationService.navigate('conversation', { objectId });
  };
}
