/*
 * Serves three fixed configurations: Android in production, and iOS in production and sandbox.
 * They are numbered pc1 to pc3 by position and belong to pa1, the id in the list of apps.
 */
import { equals } from '../core/query.ts';
import { defineResource } from '../core/resource.ts';

export const pushNotificationAppConfigs = defineResource({
  name: 'pushNotificationAppConfigs',
  key: 'pushNotificationAppConfigId',
  filters: { pushNotificationAppId: equals('pushNotificationAppId') },
  records: () =>
    [
      ['ANDROID_FCM', 'PRODUCTION'],
      ['IOS_APNS', 'PRODUCTION'],
      ['IOS_APNS', 'SANDBOX'],
    ].map(([platformType, environmentType], index) => ({
      pushNotificationAppConfigId: `pc${index + 1}`,
      pushNotificationAppId: 'pa1',
      platformType,
      environmentType,
    })),
});
