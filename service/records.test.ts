/*
 * Checks the generated demo data against the valibot schemas that the app itself uses. For each
 * pair in the table, the resource is looked up by name, its records are built from a shared world
 * and stamped, and every record is parsed. The problems are gathered first and compared once, so a
 * failure shows all of them together.
 */
import * as v from 'valibot';
import {
  addressGroupAddressPropType,
  addressGroupPropType,
  addressPropType,
} from '@/vocabulary/addresses';
import { areaPropType } from '@/vocabulary/areas';
import { countryPropType } from '@/vocabulary/countries';
import { activeCouplingsPropType } from '@/vocabulary/couplings';
import { driverKpiPropType } from '@/vocabulary/driverScore';
import {
  driverGroupDriversPropType,
  driverGroupPropType,
  driverPropType,
} from '@/vocabulary/drivers';
import { electricVehicleStatePropType } from '@/vocabulary/electricVehicles';
import { textMessagePropType } from '@/vocabulary/messages';
import { objectMotionDetectionPropType } from '@/vocabulary/motionDetection';
import { objectAvailabilityPropType } from '@/vocabulary/objectAvailability';
import { objectEventPropType } from '@/vocabulary/objectEvents';
import { objectGroupObjectsPropType, objectGroupPropType } from '@/vocabulary/objectGroups';
import { objectInputPropType, objectOutputPropType } from '@/vocabulary/objectPorts';
import { orderPropType } from '@/vocabulary/orders';
import { remainingDrivingTimePropType } from '@/vocabulary/remainingDrivingTimes';
import { standstillPropType } from '@/vocabulary/standstills';
import {
  tpmsChassisPropType,
  tpmsTirePropType,
  vehicleTpmsIssuesPropType,
} from '@/vocabulary/tires';
import { tripPropType } from '@/vocabulary/trips';
import { userPropType } from '@/vocabulary/users';
import { vehicleImagePropType } from '@/vocabulary/vehicleImages';
import { vehicleObjectPropType } from '@/vocabulary/vehicleObject';
import { vehicleObjectDetailsPropType } from '@/vocabulary/vehicleObjectDetails';
import { resources } from './resources.ts';
import { createWorld } from './world/createWorld.ts';

/**
 * Built once and shared by all cases, so a resource that altered it while listing its records
 * would affect the cases that follow.
 */
const world = createWorld({ fleet: 60, seed: 1 });

// Only the resources listed here are checked; `tracks`, `translations` and `me`, for example, are
// not. A new resource needs its own row.
test.each([
  ['activeCouplings', activeCouplingsPropType],
  ['addresses', addressPropType],
  ['addressGroupAddresses', addressGroupAddressPropType],
  ['addressGroups', addressGroupPropType],
  ['areas', areaPropType],
  ['chassis', tpmsChassisPropType],
  ['countries', countryPropType],
  ['drivers', driverPropType],
  ['driverKpis', driverKpiPropType],
  ['driverGroupDrivers', driverGroupDriversPropType],
  ['driverGroups', driverGroupPropType],
  ['dtsRemainingDrivingTimes', remainingDrivingTimePropType],
  ['electricVehicleStates', electricVehicleStatePropType],
  ['motionDetection', objectMotionDetectionPropType],
  ['objectAvailabilities', objectAvailabilityPropType],
  ['objectDetails', vehicleObjectDetailsPropType],
  ['objectEvents', objectEventPropType],
  ['objectGroupObjects', objectGroupObjectsPropType],
  ['objectGroups', objectGroupPropType],
  ['objectInputs', objectInputPropType],
  ['objectOutputs', objectOutputPropType],
  ['objectTireIssues', vehicleTpmsIssuesPropType],
  ['objects', vehicleObjectPropType],
  ['orders', orderPropType],
  ['rovantaUsers', userPropType],
  ['standstills', standstillPropType],
  ['textMessages', textMessagePropType],
  ['tires', tpmsTirePropType],
  ['trips', tripPropType],
  ['vehicleImages', vehicleImagePropType],
] as const)('%s match the schema of the app', (name, schema) => {
  // A misspelt name finds nothing and leads to an empty list, which the length check below turns
  // into a failure.
  const resource = resources.find((candidate) => candidate.name === name);
  // The stamp is spread last, so its fields win over those of the row. It is added before parsing,
  // so the schema judges the row and stamp together.
  const records = (resource?.records(world) ?? []).map((row) => ({
    ...row,
    ...resource?.stamp(1),
  }));
  // Without this, a resource with no records would pass, as there would be nothing to find fault
  // with.
  expect(records).not.toHaveLength(0);
  const problems = records.flatMap((record) => {
    // A successful parse has no issues, hence the empty default.
    const { issues = [] } = v.safeParse(schema, record);
    // Names the field and the complaint but not the record, so that equal problems in different
    // records give equal texts.
    return issues.map((issue) => `${v.getDotPath(issue)}: ${issue.message}`);
  });
  // The set reduces a mistake repeated in 60 records to one line, and comparing with an empty
  // array prints the remaining texts on failure.
  expect([...new Set(problems)]).toEqual([]);
});
