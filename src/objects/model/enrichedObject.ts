import type { VehicleObject } from '@/vocabulary/vehicleObject';
import type { CouplingPartner } from './couplings';
import type { TireSeverity } from './tireIssues';

/** The derived fields that the app adds to an object record. */
export interface ObjectAdditions {
  /** Has not reported within the number of days configured for the account. */
  readonly isInactive: boolean;
  /** Number and name for display, or '' if it has neither. */
  readonly label: string;
  /** The saved address at its position, formatted; '' anywhere else. */
  readonly knownAddress: string;
  /** Never a co-driver. */
  readonly driverId: string | undefined;
  readonly driverName: string | undefined;
  /** '' if the API reports none. */
  readonly availabilityStatus: string;
  /** The objects that it tows or is towed by. */
  readonly couplings: readonly CouplingPartner[];
  /** The severity of its worst tyre issue; `NONE` without the permission to view tyre data. */
  readonly topSeverity: TireSeverity;
}

/** A vehicle or asset with the precomputed fields that lists, maps and filters need. */
export type EnrichedObject = VehicleObject & ObjectAdditions & { readonly objectId: string };

/** A raw or enriched object. May be missing, because ids often come from other records. */
export type MaybeObject = (VehicleObject & Partial<ObjectAdditions>) | null | undefined;
