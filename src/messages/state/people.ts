/*
 * Gathers the drivers, the users and the own user id into one memoized object, which changes only
 * when one of the three does.
 */
import { createStructuredSelector } from 'reselect';
import { selectMeUserId } from '@/account/state/me';
import {
  selectHasViewDriversControlFlag,
  selectHasViewRovantaUsersControlFlag,
} from '@/account/state/permissions';
import { selectRovantaUsersData } from '@/account/state/rovantaUsers';
import type { State } from '@/core/types';
import { selectDriversData } from '@/drivers/state/drivers';

/** Whom a message may name as its sender or reader. */
export const selectPeople = createStructuredSelector({
  // Without the permission this is `undefined`, which differs from an empty set of drivers.
  drivers: (state: State) =>
    selectHasViewDriversControlFlag(state) ? selectDriversData(state) : undefined,
  meUserId: selectMeUserId,
  users: (state: State) =>
    selectHasViewRovantaUsersControlFlag(state) ? selectRovantaUsersData(state) : undefined,
});
