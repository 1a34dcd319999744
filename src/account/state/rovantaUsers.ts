import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { userPropType } from '@/vocabulary/users';

/** The account's users, to name who wrote a message or handled a notification. */
export const rovantaUsersResource = defineResource({
  name: 'rovantaUsers',
  key: 'userId',
  schema: userPropType,
  route: ROUTES.ROVANTA_USERS,
  cache: true,
  refreshOnResume: true,
  poll: { interval: 60_000, modules: ['messages'] },
});

export const { selectData: selectRovantaUsersData } = rovantaUsersResource;
