import { isTest } from '@/core/config';

declare global {
  var device: Record<string, object> | undefined;
}

/**
 * Some phone services have no browser equivalent. In test builds, end-to-end tests control and
 * inspect their stand-ins as `device.NAME` in the page.
 */
export function exposeToTests(name: string, service: object): void {
  if (!isTest()) return;
  globalThis.device = { ...globalThis.device, [name]: service };
}
