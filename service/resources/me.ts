/*
 * Answers with the identity of the calling account: its login as `sub`, and its real name under
 * both spellings of the preferred user name.
 */
import { loginOf, users } from '../accounts.ts';
import { defineResource } from '../core/resource.ts';

export const me = defineResource({
  name: 'me',
  key: 'userId',
  bases: ['/api/uaa/api', '/uaa/api'],
  records: () =>
    users.map((user) => ({
      userId: user.userId,
      sub: loginOf(user),
      preferred_username: user.realName,
      preferredUsername: user.realName,
    })),
  pick: ({ user }) => user.userId,
});
