/*
 * Describes how drivers are scored: the names of the score's components, the metrics behind them,
 * the weights in a profile and the resulting scores. The same eight components appear in three
 * spellings: short keys, prefixed API names and camel-case score fields. Translating between them
 * needs the tables here, because the spellings do not follow one simple rule. Driver metrics
 * arrive as a loose object, whereas scores have a fixed set of fields.
 */
import type { ValueOf } from '@/core/types';
import * as s from './schema';

/**
 * The keys match those of `TrimoScoreComponentKpis`, so a key from here can be used to look up the
 * API name. Lower-casing it is not enough: 'GREEN_SPEED' would give 'green_speed', but the API
 * name ends in 'greenspeed'. A component added here needs an entry there too.
 */
export const TrimoScoreKpis = {
  SPEEDING: 'SPEEDING',
  DRIVING: 'DRIVING',
  IDLING: 'IDLING',
  FUEL: 'FUEL',
  GREEN_SPEED: 'GREEN_SPEED',
  CONSTANT_SPEED: 'CONSTANT_SPEED',
  COASTING: 'COASTING',
  HIGH_REVVING: 'HIGH_REVVING',
} as const;
export type TrimoScoreKpis = ValueOf<typeof TrimoScoreKpis>;

/** The API's names for the score's components. */
export const TrimoScoreComponentKpis = {
  SPEEDING: 'trimoscore_indicator_speeding',
  DRIVING: 'trimoscore_indicator_driving',
  IDLING: 'trimoscore_indicator_idling',
  FUEL: 'trimoscore_indicator_fuel',
  GREEN_SPEED: 'trimoscore_indicator_greenspeed',
  CONSTANT_SPEED: 'trimoscore_indicator_constantspeed',
  COASTING: 'trimoscore_indicator_coasting',
  HIGH_REVVING: 'trimoscore_indicator_highrevving',
} as const;
export type TrimoScoreComponentKpis = ValueOf<typeof TrimoScoreComponentKpis>;

/** The API's names for the metrics that the components are calculated from. */
export const TrimoScoreComponentKpiDetails = {
  TRIPSTATS_DRIVINGTIME: 'tripstats_drivingtime',
  DRIVINGEVENTS_COUNT: 'drivingevents_count',
  DRIVINGEVENTS_AVG_SEVERITY: 'drivingevents_avg_severity',
  DRIVINGEVENTS_STEERING_AVG_SEVERITY: 'drivingevents_steering_avg_severity',
  ECOSTATS_FUELREFMILEAGE: 'ecostats_fuelrefmileage',
  ECOSTATS_FUELUSAGE: 'ecostats_fuelusage',
  ECOSTATS_FUELUSAGETOTAL: 'ecostats_fuelusagetotal',
  ECOSTATS_FUELREFUSAGETOTAL: 'ecostats_fuelrefusagetotal',
  CONSTANTSPEED_TIME_URBAN: 'constantspeed_time_urban',
  CONSTANTSPEED_REFTIME_URBAN: 'constantspeed_reftime_urban',
  CONSTANTSPEED_TIME_EXTRAURBAN: 'constantspeed_time_extraurban',
  CONSTANTSPEED_REFTIME_EXTRAURBAN: 'constantspeed_reftime_extraurban',
  CONSTANTSPEED_TIME_MOTORWAY: 'constantspeed_time_motorway',
  CONSTANTSPEED_REFTIME_MOTORWAY: 'constantspeed_reftime_motorway',
  COASTING_REFTIME: 'coasting_reftime',
  COASTING_TIME: 'coasting_time',
  GREENSPEED_TIME: 'greenspeed_time',
  GREENSPEED_REFTIME: 'greenspeed_reftime',
  HIGHREVVING_AMPLITUDE: 'highrevving_amplitude',
  HIGHREVVING_LIMIT: 'highrevving_limit',
  HIGHREVVING_COUNT: 'highrevving_count',
  HIGHREVVING_TIME: 'highrevving_time',
  HIGHREVVING_REFTIME: 'highrevving_reftime',
  SPEEDINGEVENTS_SPEEDINGTIME: 'speedingevents_speedingtime',
  SPEEDINGEVENTS_SPEEDINGAMPLITUDE: 'speedingevents_speedingamplitude',
  SPEEDINGEVENTS_SPEEDLIMIT: 'speedingevents_speedlimit',
  SPEEDINGEVENTS_COUNT: 'speedingevents_count',
  ECOSTATS_IDLETIME: 'ecostats_idletime',
  ECOSTATS_WASTEDFUEL: 'ecostats_wastedfuel',
} as const;
export type TrimoScoreComponentKpiDetails = ValueOf<typeof TrimoScoreComponentKpiDetails>;

/** `kpis` maps KPI names to values. */
export const driverKpiPropType = s.record({
  driverId: s.number,
  kpis: s.object,
  timeSlice: s.object,
});
/**
 * `driverId` is a number here but text in the driver and profile schemas. Convert one side before
 * comparing, because `42 === '42'` is false.
 */
export type DriverKpi = s.RecordOf<typeof driverKpiPropType>;

/** The component weights used to score a set of drivers. */
export const trimoScoreProfilePropType = s.record({
  trimoscoreProfileId: s.text,
  name: s.text,
  isDefault: s.boolean,
  isGlobal: s.boolean,
  trimoScoreKpis: s.listOf(s.record({ kpiId: s.number, kpiWeight: s.number })),
  drivers: s.listOf(s.text),
  creationTime: s.time,
  updateTime: s.time,
});
/**
 * `kpiId` is a number, so it cannot be compared directly with the string constants above. Nothing
 * checks that the weights add up to a particular total. The profile ID is spelled with a
 * lower-case 's' in `trimoscoreProfileId`, unlike `trimoScoreKpis`.
 */
export type TrimoScoreProfile = s.RecordOf<typeof trimoScoreProfilePropType>;

/**
 * Holds one optional number for each key in `TrimoScoreKpis`. A missing component is different
 * from a score of 0, and no range is enforced.
 */
export const trimoScoreScoreComponentsPropType = s.record({
  coastingScore: s.number,
  constantSpeedScore: s.number,
  drivingScore: s.number,
  fuelScore: s.number,
  greenSpeedScore: s.number,
  highRevvingScore: s.number,
  idlingScore: s.number,
  speedingScore: s.number,
});
export type TrimoScoreScoreComponents = s.RecordOf<typeof trimoScoreScoreComponentsPropType>;

/** The score of one trip. */
export const trimoScoreScorePropType = s.record({
  componentScores: trimoScoreScoreComponentsPropType,
  totalScore: s.number,
});
/**
 * The total is a field of its own and is not checked against the component scores, either of which
 * may be missing.
 */
export type TrimoScoreScore = s.RecordOf<typeof trimoScoreScorePropType>;
