import { isProduction } from '@/core/config';

declare global {
  var device: Record<string, object> | undefined;
}

/**
 * Some phone services have no browser equivalent. Outside production, end-to-end tests control and
 * inspect their stand-ins as `device.NAME` in the page.
 */
export function exposeToTests(name: string, service: object): void {
  if (isProduction()) return;
  globalThis.device = { ...globalThis.device, [name]: service };
}
