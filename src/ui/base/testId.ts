import { isProduction } from '@/core/config';
import { isValidString } from '@/core/strings';
import { getBundleId, isAndroid } from '@/platform/device';

const PREFIX = `${getBundleId()}:id/`;

/**
 * Returns the `testID` prop, or no props in production. Android test tools expect the fully
 * qualified resource ID.
 */
export function getTestId(id: string | undefined): { testID?: string } {
  if (isProduction() || !isValidString(id)) return {};
  const short = id.startsWith(PREFIX) ? id.slice(PREFIX.length) : id;
  return { testID: isAndroid() ? PREFIX + short : short };
}
