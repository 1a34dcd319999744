/*
 * Builds one record per account from its control flags, with empty UI feature limits. The record
 * is picked by the calling user's id, which `present` then leaves out of the reply.
 */
import { users } from '../accounts.ts';
import { defineResource } from '../core/resource.ts';

export const controlFlags = defineResource({
  name: 'controlFlags',
  key: 'userId',
  records: () =>
    users.map(({ userId, controlFlags }) => ({ userId, controlFlags, uiFeatureLimits: {} })),
  pick: ({ user }) => user.userId,
  present: ({ controlFlags, uiFeatureLimits }) => ({ controlFlags, uiFeatureLimits }),
});
