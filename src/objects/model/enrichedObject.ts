import type { VehicleObject } from '@/vocabulary/vehicleObject';
import type { CouplingPartner } from './couplings';
import type { TireSeverity } from './tireIssues';

/** What the app lays onto the record of an object. */
export interface ObjectAdditions {
  /** Has not reported for as many days as the account allows. */
  readonly isInactive: boolean;
  /** Number and name as they are shown; empty when it has neither. */
  readonly label: string;
  /** Where it is: a known address, a street, or a place nearby. */
  readonly place: string;
  /** The driver's, not a passenger's. */
  readonly driverId: string | undefined;
  readonly driverName: string | undefined;
  /** Empty when the service does not tell. */
  readonly availabilityStatus: string;
  /** What it pulls or is pulled by. */
  readonly couplings: readonly CouplingPartner[];
  /** The worst issue of its own tyres, as far as the user may see them. */
  readonly topSeverity: TireSeverity;
}

/** A vehicle or asset with all that lists, maps and filters read of it, worked out once. */
export type EnrichedObject = VehicleObject & ObjectAdditions & { readonly objectId: string };

/** An object as the service tells it or enriched, or none: ids often come from other records. */
export type MaybeObject = (VehicleObject & Partial<ObjectAdditions>) | null | undefined;
