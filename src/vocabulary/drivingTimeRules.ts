/*
 * Describes the driving time regulation set for a driver and the regulations and options that are
 * available. Both sides draw on the same two sets of constants, so a driver's regulation or option
 * can be matched to an available one by its `type`. Each schema is a runtime value and the type
 * next to it is derived from it, so a field is added or changed in the schema alone.
 */
import type { ValueOf } from '@/core/types';
import * as s from './schema';

export const RdtRegulationTypes = {
  ARV1_2011: 'ARV1_2011',
  EU_561: 'EU_561',
  FPERSV: 'FPERSV',
} as const;
/**
 * Can share its name with the constant because TypeScript keeps types and values apart; as a type
 * it is the union of the constant's values.
 */
export type RdtRegulationTypes = ValueOf<typeof RdtRegulationTypes>;

export const RdtRuleTypes = {
  BUS_RULE: 'BUS_RULE',
  WORKING_TIME_RULES: 'WORKING_TIME_RULES',
  EMPLOYMENT_TYPE: 'EMPLOYMENT_TYPE',
} as const;
export type RdtRuleTypes = ValueOf<typeof RdtRuleTypes>;

/** The driving time rules that apply to a driver. */
export const driverRdtRulePropType = s.record({
  country: s.text,
  driverId: s.text,
  isDefault: s.boolean,
  regulation: s.record({
    options: s.listOf(s.record({ stringCode: s.text, type: s.oneOf(RdtRuleTypes), value: s.text })),
    type: s.oneOf(RdtRegulationTypes),
  }),
});
export type DriverRdtRule = s.RecordOf<typeof driverRdtRulePropType>;

/**
 * An available option lists its candidate `values`, while an option in a driver's rule carries a
 * single `value`.
 */
export const availableRdtRuleRegulationOptionPropType = s.record({
  stringCode: s.text,
  type: s.oneOf(RdtRuleTypes),
  values: s.listOf(s.text),
});
export type AvailableRdtRuleRegulationOption = s.RecordOf<
  typeof availableRdtRuleRegulationOptionPropType
>;

export const availableRdtRuleRegulationPropType = s.record({
  options: s.listOf(availableRdtRuleRegulationOptionPropType),
  stringCode: s.text,
  type: s.oneOf(RdtRegulationTypes),
});
export type AvailableRdtRuleRegulation = s.RecordOf<typeof availableRdtRuleRegulationPropType>;
