import { isTest } from '@/core/config';

declare global {
  var device: Record<string, object> | undefined;
}

/**
 * Some services of a phone have no counterpart in a browser. In test builds a journey drives and
 * reads their stand-ins as `device.NAME` in the page.
 */
export function exposeToTests(name: string, service: object): void {
  if (!isTest()) return;
  globalThis.device = { ...globalThis.device, [name]: service };
}
