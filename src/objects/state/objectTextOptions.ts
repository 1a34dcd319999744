import { createSelector } from 'reselect';
import { selectHasCurrentPositionControlFlag } from '@/account/state/permissions';
import { selectSettingsHideSpeed } from '@/account/state/settings';
import { selectStartOfToday } from '@/intl/state/clock';
import { selectIntlRevision } from '@/intl/state/intl';
import type { PositionStatusOptions } from '../model/formatObject';

/**
 * The options for formatting object strings. Its identity also changes with the language, the units
 * and the date, so that memoised strings are recomputed.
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
