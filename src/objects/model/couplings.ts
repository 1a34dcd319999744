import type { Records } from '@/core/records';
import { formatDateTime } from '@/intl/model/formatDates';
import { translate } from '@/intl/model/translate';
import type { ActiveCoupling } from '@/vocabulary/couplings';

/** The other side of a coupling, from the point of view of the vehicle or the asset. */
export interface CouplingPartner {
  readonly couplingTime: string;
  readonly objectId: string;
}
export type CouplingPartners = Records<readonly CouplingPartner[]>;

/** Indexes the couplings by object id, dropping duplicate pairs. */
export function getCouplingPartners(couplings: Records<ActiveCoupling>): CouplingPartners {
  const partners: Record<string, CouplingPartner[]> = {};
  const add = (objectId: string, partner: CouplingPartner) => {
    partners[objectId] ??= [];
    const list = partners[objectId];
    if (!list.some((entry) => entry.objectId === partner.objectId)) list.push(partner);
  };
  for (const { assetObjectId, couplingTime, vehicleObjectId } of Object.values(couplings)) {
    if (!assetObjectId || !vehicleObjectId) continue;
    add(assetObjectId, { couplingTime, objectId: vehicleObjectId });
    add(vehicleObjectId, { couplingTime, objectId: assetObjectId });
  }
  return partners;
}

export const getActiveCouplingObjectId = (partner: CouplingPartner): string => partner.objectId;

/** "(since 14:30)", or '' if the time is invalid. */
export function formatCouplingTime(couplingTime: string): string {
  const time = formatDateTime(couplingTime, false, '');
  return time && `(${translate('cvl_since')} ${time})`;
}
