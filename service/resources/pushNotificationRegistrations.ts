/*
 * Stores push registrations per user. Creating one assigns a new id and the caller as its owner,
 * while changing and deleting go through `foundOwn` first.
 */
import * as v from 'valibot';
import { equals } from '../core/query.ts';
import { action, defineResource, foundOwn, ownRecords, write } from '../core/resource.ts';

const registration = v.strictObject({
  pushNotificationAppConfigId: v.pipe(v.string(), v.minLength(1)),
  token: v.pipe(v.string(), v.minLength(1)),
  validTo: v.pipe(v.string(), v.isoTimestamp()),
});

/** The devices on which a user receives push notifications. */
export const pushNotificationRegistrations = defineResource({
  name: 'pushNotificationRegistrations',
  key: 'pushNotificationRegistrationId',
  filters: { pushNotificationAppConfigId: equals('pushNotificationAppConfigId') },
  compute: ownRecords,
  routes: {
    'POST ': write([], registration, ({ records, user: { userId } }, body) => {
      // The body is spread last but cannot replace the owner, since the strict schema refuses a
      // `userId`.
      return records.put({ pushNotificationRegistrationId: records.nextId('pr'), userId, ...body });
    }),
    'PATCH /:id': write([], v.partial(registration), (call, changes) => {
      // Has to come before the patch, which is given the id from the path but not the user.
      foundOwn(call);
      return call.records.patch(call.params.id ?? '', changes);
    }),
    'DELETE /:id': action([], (call) => {
      foundOwn(call);
      call.records.remove(call.params.id ?? '');
      return {};
    }),
  },
});
