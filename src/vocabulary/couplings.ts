import type { ValueOf } from '@/core/types';
import { positionPropType } from './basics';
import * as s from './schema';

/** A vehicle and the asset it is towing or carrying. */
export const activeCouplingsPropType = s.record({
  assetObjectId: s.required(s.text),
  couplingId: s.required(s.text),
  couplingPosition: s.required(positionPropType),
  couplingTime: s.required(s.text),
  vehicleObjectId: s.required(s.text),
});
export type ActiveCoupling = s.RecordOf<typeof activeCouplingsPropType>;

export const CustomCouplingRuleTypeEnum = {
  FORCE_COUPLING: 'FORCE_COUPLING',
  IGNORE_COUPLING: 'IGNORE_COUPLING',
} as const;
export type CustomCouplingRuleTypeEnum = ValueOf<typeof CustomCouplingRuleTypeEnum>;

/** Forces a vehicle and an asset to be coupled or uncoupled, overriding their devices. */
export const customCouplingRulePropType = s.record({
  customCouplingRuleId: s.required(s.text),
  assetObjectId: s.required(s.text),
  vehicleObjectId: s.required(s.text),
  ruleType: s.oneOf(CustomCouplingRuleTypeEnum),
  validTo: s.required(s.time),
});
export type CustomCouplingRule = s.RecordOf<typeof customCouplingRulePropType>;
