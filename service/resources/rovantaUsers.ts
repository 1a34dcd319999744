/*
 * Lists the accounts with their user name and real name, and reports the state ACTIVE for each of
 * them.
 */
import { users } from '../accounts.ts';
import { defineResource } from '../core/resource.ts';

export const rovantaUsers = defineResource({
  name: 'rovantaUsers',
  key: 'userId',
  bases: ['/api/uaa/api', '/uaa/api'],
  permissions: ['viewUser'],
  records: () =>
    users.map(({ userId, userName, realName }) => ({
      userId,
      userName,
      realName,
      state: 'ACTIVE',
    })),
});
