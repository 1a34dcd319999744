import { createSelector } from 'reselect';
import { selectHasCurrentPositionControlFlag } from '@/account/state/rights';
import { selectSettingsHideSpeed } from '@/account/state/settings';
import type { State } from '@/core/types';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import { selectIntlRevision } from '@/intl/state/intl';
import type { MaybeObject } from '../model/enrichedObject';
import { formatObjectDestination, type PositionStatusOptions } from '../model/formatObject';
import { shouldHideObjectDestination } from '../model/stealth';
import { selectCurrentMinute } from '../state/clock';

const selectDayOfMonth = (state: State): number => new Date(selectCurrentMinute(state)).getDate();

/**
 * What the texts of all objects depend on. It is a new record when they read differently from now on:
 * in another language, or because today has become yesterday.
 */
export const selectObjectTextOptions = createSelector(
  [
    selectHasCurrentPositionControlFlag,
    selectSettingsHideSpeed,
    selectIntlRevision,
    selectDayOfMonth,
  ],
  (hasCurrentPosition, hideSpeed): PositionStatusOptions => ({ hasCurrentPosition, hideSpeed }),
);

/** When a vehicle arrives, and where; a dash for one that nobody may follow. */
export const formatShownDestination = (
  object: MaybeObject,
  { hasCurrentPosition }: PositionStatusOptions,
): string =>
  shouldHideObjectDestination(object)
    ? HTML_ENTITIES.MDASH
    : formatObjectDestination(object, hasCurrentPosition);
