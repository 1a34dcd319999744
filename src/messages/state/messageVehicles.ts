/*
 * Selects the vehicles that can be sent a message, for the new-chat screen and for the vehicle
 * picker of the filter. Both start from the fleet narrowed by their own search term and pass
 * through the same control flag test.
 */
import { createSelector } from 'reselect';
import { hasObjectSendMessageControlFlag } from '@/account/model/recordPermissions';
import { getCounterIfFiltered } from '@/core/lists';
import { keepSameList } from '@/core/sameList';
import type { State } from '@/core/types';
import { getObjectIds } from '@/objects/model/objectGetters';
import { selectObjectsDataValues } from '@/objects/state/enrichedObjects';
import { createSelectObjectsToPick } from '@/objects/state/objectsToPick';
import {
  selectObjectsSearchTerm,
  selectSearchTerm,
  selectSelectedObjectIds,
} from './textMessagesSmartFilter';

/**
 * A factory, because each source of vehicles needs a selector with its own cache.
 */
const createSelectRecipients = (selectObjects: typeof selectObjectsDataValues) =>
  createSelector(
    [selectObjects],
    (objects) => objects.filter(hasObjectSendMessageControlFlag),
    keepSameList,
  );

/**
 * Takes the whole fleet, so the total in the counter does not shrink while the user searches the
 * picker.
 */
const selectRecipients = createSelectRecipients(selectObjectsDataValues);

export const selectMessagesModuleCreateChatObjects = createSelector(
  [createSelectRecipients(createSelectObjectsToPick(selectSearchTerm))],
  getObjectIds,
  keepSameList,
);

export const selectTextMessagesSmartFilterObjects = createSelectRecipients(
  createSelectObjectsToPick(selectObjectsSearchTerm),
);

/** "3/12" if three of twelve vehicles are selected, "12" if none is. */
export const selectTextMessagesSmartFilterObjectsFilterCounter = (state: State): string =>
  getCounterIfFiltered(selectSelectedObjectIds(state).length, selectRecipients(state).length);
