/*
 * Names the push notification topics and validates subscription records against them, so a
 * `topicType` outside the table makes the subscription fail.
 */
import type { ValueOf } from '@/core/types';
import * as s from './schema';

export const PushTopics = {
  AREA_FENCING: 'AREA_FENCING',
  ASSET_MOVEMENT: 'ASSET_MOVEMENT',
  CRASH_DETECTION: 'CRASH_DETECTION',
  MISSED_DEVICE_HEARTBEAT: 'MISSED_DEVICE_HEARTBEAT',
  ORDER_ARRIVAL: 'ORDER_ARRIVAL',
  ORDER_STATUS: 'ORDER_STATUS',
  PASSIVE_MOVEMENT: 'PASSIVE_MOVEMENT',
  POWER_DISCONNECTED: 'POWER_DISCONNECTED',
  RDT_INFRINGEMENT: 'RDT_INFRINGEMENT',
  STATUS_MESSAGE: 'STATUS_MESSAGE',
  TEXT_MESSAGE: 'TEXT_MESSAGE',
  TPMS_EVENT: 'TPMS_EVENT',
} as const;
/**
 * Shares its name with the table, so one import gives both the values and the union type of those
 * values.
 */
export type PushTopics = ValueOf<typeof PushTopics>;

/** A user's subscription to one topic. Without objects and groups it covers the whole fleet. */
export const pushNotificationSubscriptionPropType = s.record({
  enabled: s.boolean,
  objectGroups: s.listOf(s.record({ objectGroupId: s.required(s.id) })),
  objects: s.listOf(s.record({ objectId: s.required(s.id) })),
  pushNotificationAppId: s.required(s.id),
  pushNotificationSubscriptionId: s.required(s.id),
  silent: s.boolean,
  topicType: s.oneOf(PushTopics),
});
/**
 * Both ids are non-null in this type, whereas `enabled`, `silent` and `topicType` can still be
 * null or undefined and need a fallback.
 */
export type PushNotificationSubscription = s.RecordOf<typeof pushNotificationSubscriptionPropType>;
