import { createSelector } from 'reselect';
import { selectHasCurrentPositionControlFlag } from '@/account/state/permissions';
import { selectSettingsHideSpeed } from '@/account/state/settings';
import { selectStartOfToday } from '@/intl/state/clock';
import { selectIntlRevision } from '@/intl/state/intl';
import type { PositionStatusOptions } from '../model/formatObject';

/**
 * What the texts of all objects depend on. It is a new record when they read differently from now on:
 * in another language, or because today has become yesterday.
 */
export const selectObjectTextOptions = createSelector(
  [
    selectHasCurrentPositionControlFlag,
    selectSettingsHideSpeed,
    selectIntlRevision,
    selectStartOfToday,
  ],
  (hasCurrentPosition, hideSpeed): PositionStatusOptions => ({ hasCurrentPosition, hideSpeed }),
);
