/*
 * Serves the calling user's settings as a bare list. `settingRecords` wraps each value in an array
 * of one, and `present` returns that list instead of the record that carries the user id.
 */
import { users } from '../accounts.ts';
import { only } from '../core/query.ts';
import { defineResource } from '../core/resource.ts';

export const settingRecords = (settings: Readonly<Record<string, string>>) =>
  Object.entries(settings).map(([name, value]) => ({ name, values: [value], controlFlags: [] }));

export const effectiveUserSettings = defineResource({
  name: 'effectiveUserSettings',
  key: 'userId',
  filters: { bundle: only('meridox') },
  records: () =>
    users.map(({ userId, settings }) => ({ userId, settings: settingRecords(settings) })),
  pick: ({ user }) => user.userId,
  present: ({ settings }) => settings,
});
