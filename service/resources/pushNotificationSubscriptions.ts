/*
 * Keeps the push topics that a user has subscribed to. A subscription is created for an app and a
 * topic, and later edits can switch it on or off or limit it to certain objects and groups. Both
 * schemas are strict, so other fields are refused.
 */
import * as v from 'valibot';
import { equals } from '../core/query.ts';
import { defineResource, foundOwn, ownRecords, write } from '../core/resource.ts';

const TOPICS = [
  'AREA_FENCING',
  'ASSET_MOVEMENT',
  'CRASH_DETECTION',
  'MISSED_DEVICE_HEARTBEAT',
  'ORDER_ARRIVAL',
  'ORDER_STATUS',
  'PASSIVE_MOVEMENT',
  'POWER_DISCONNECTED',
  'RDT_INFRINGEMENT',
  'STATUS_MESSAGE',
  'TEXT_MESSAGE',
  'TPMS_EVENT',
];

/**
 * Every field is optional, so a request can change one and omit the rest. The topic, app and owner
 * are not among them and stay as created.
 */
const changes = v.partial(
  v.strictObject({
    enabled: v.boolean(),
    objects: v.array(v.strictObject({ objectId: v.string() })),
    objectGroups: v.array(v.strictObject({ objectGroupId: v.string() })),
  }),
);

/** A user's push notification topics. A subscription without vehicles or groups covers all. */
export const pushNotificationSubscriptions = defineResource({
  name: 'pushNotificationSubscriptions',
  key: 'pushNotificationSubscriptionId',
  filters: { pushNotificationAppId: equals('pushNotificationAppId') },
  compute: ownRecords,
  routes: {
    'POST ': write(
      [],
      v.strictObject({ pushNotificationAppId: v.string(), topicType: v.picklist(TOPICS) }),
      ({ records, user: { userId } }, body) => {
        // Starts enabled and with empty lists, which means that it covers all vehicles until it is
        // narrowed.
        return records.put({
          pushNotificationSubscriptionId: records.nextId('ps'),
          userId,
          ...body,
          enabled: true,
          silent: false,
          objects: [],
          objectGroups: [],
        });
      },
    ),
    'PUT /:id': write([], changes, (call, body) => {
      // Checks the caller's ownership before the patch, which only receives the id.
      foundOwn(call);
      return call.records.patch(call.params.id ?? '', body);
    }),
  },
});
