/*
 * Describes logbook modes, the deadline for editing an entry, and the private use modes set for
 * countries and objects. The private use schemas hold `logbookMode` as plain text, so they don't
 * limit it to the values of `LogBookModes`, and code that needs one of those values has to check
 * for it.
 */
import type { ValueOf } from '@/core/types';
import * as s from './schema';

export const LogBookModes = {
  ALL_TRIPS: 'ALL_TRIPS',
  PRIVATE: 'PRIVATE',
  BUSINESS: 'BUSINESS',
  COMMUTE: 'COMMUTE',
  CORRECTION: 'CORRECTION',
  BUSINESS_PENDING: 'BUSINESS_PENDING',
  UNKNOWN: 'UNKNOWN',
} as const;
export type LogBookModes = ValueOf<typeof LogBookModes>;

export const logbookEntryPropType = s.record({ controlFlags: s.listOf(s.text), tripId: s.text });
export type LogbookEntry = s.RecordOf<typeof logbookEntryPropType>;

export const SevenDayRulesStatus = {
  PENDING: 'PENDING',
  DUE_SOON: 'DUE_SOON',
  DUE: 'DUE',
  OVERDUE: 'OVERDUE',
  CONVERTED: 'CONVERTED',
  NONE: 'NONE',
} as const;
export type SevenDayRulesStatus = ValueOf<typeof SevenDayRulesStatus>;

/** The deadline for editing a trip's logbook entry. */
export const logbook7DaysRulePropType = s.record({
  editableUntil: s.required(s.time),
  status: s.required(s.oneOf(SevenDayRulesStatus)),
});
/**
 * Both fields are required, so a rule with the status `NONE` still carries an `editableUntil`;
 * read the status before acting on the deadline.
 */
export type Logbook7DaysRule = s.RecordOf<typeof logbook7DaysRulePropType>;

/**
 * `order` is an explicit number, so sort by it rather than rely on the position in `modesAllowed`.
 * Note the lower-case spelling of `stringcode`, which differs from the `stringCode` of other
 * schemas.
 */
export const logbookPrivateUseModePropType = s.record({
  logbookMode: s.required(s.text),
  order: s.required(s.number),
  stringcode: s.required(s.text),
});
export type LogbookPrivateUseMode = s.RecordOf<typeof logbookPrivateUseModePropType>;

/** The private use modes allowed in a country. */
export const logbookPrivateUseModesConfigurationPropType = s.record({
  countryCode: s.required(s.text),
  modesAllowed: s.listOf(logbookPrivateUseModePropType),
});
export type LogbookPrivateUseModesConfiguration = s.RecordOf<
  typeof logbookPrivateUseModesConfigurationPropType
>;

/**
 * `objectId` is a number here but text in schemas such as the electric vehicle settings, so
 * convert one side before a strict comparison.
 */
export const objectPrivateUseModesPropType = s.record({
  logbookMode: s.required(s.text),
  objectId: s.required(s.number),
  objectLogBookPrivacyId: s.required(s.number),
});
export type ObjectPrivateUseMode = s.RecordOf<typeof objectPrivateUseModesPropType>;
