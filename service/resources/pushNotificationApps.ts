/*
 * Serves a single fixed app, whose id the push configurations repeat as a literal.
 */
import { equals } from '../core/query.ts';
import { defineResource } from '../core/resource.ts';

export const pushNotificationApps = defineResource({
  name: 'pushNotificationApps',
  key: 'pushNotificationAppId',
  filters: { name: equals('name') },
  records: () => [{ pushNotificationAppId: 'pa1', name: 'ROVANTA Mobile' }],
});
