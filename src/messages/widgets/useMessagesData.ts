import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { rovantaUsersResource } from '@/account/state/rovantaUsers';
import type { State } from '@/core/types';
import { requestIfNeeded } from '@/sync/widgets/requestIfNeeded';
import { textMessagesResource } from '../state/textMessages';

/** Loads the messages, and the users to name who wrote them. */
export function useMessagesData(): void {
  const store = useStore<State>();
  useEffect(() => requestIfNeeded(store, [textMessagesResource, rovantaUsersResource]), [store]);
}
