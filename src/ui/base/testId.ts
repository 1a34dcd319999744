import { isProduction } from '@/core/config';
import { isValidString } from '@/core/strings';
import { getBundleId, isAndroid } from '@/platform/device';

const PREFIX = `${getBundleId()}:id/`;

/**
 * The property by which tests find a view; released apps carry none. Android's tools look for the
 * long form of a resource id.
 */
export function getTestId(id: string | undefined, isPrefixed = isAndroid()): { testID?: string } {
  if (isProduction() || !isValidString(id)) return {};
  const short = id.startsWith(PREFIX) ? id.slice(PREFIX.length) : id;
  return { testID: isPrefixed ? PREFIX + short : short };
}
