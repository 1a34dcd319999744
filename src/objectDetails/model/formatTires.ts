/*
 * Builds the texts for a tyre: position, pressures, temperature, battery status and issues. Codes
 * from the record are looked up in tables of translation keys, and the parts are then joined by
 * combineStrings, which skips empty ones. Hence the small helpers return an empty string for what
 * they can't name, while a missing measurement becomes a dash.
 */
import { isNumber, isValidNumber } from '@/core/numbers';
import { combineStrings } from '@/core/strings';
import { formatPressure } from '@/intl/model/formatQuantities';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import { translate } from '@/intl/model/translate';
import {
  getIssuePositions,
  getIssues,
  OBJECT_ISSUE_TYPES,
  TPMS_ISSUE_TYPE_STRINGCODES,
} from '@/objects/model/tireIssues';
import {
  BATTERY_STATUS_STRINGCODE,
  getTireAxle,
  hasNoSensorIssue,
  hasTemperatureIssues,
  TPMS_WHEEL_POSITION_STRINGCODE,
} from '@/objects/model/tires';
import type { TpmsChassis, TpmsTire, TpmsTireIssue } from '@/vocabulary/tires';
import { getChassiAxles } from './chassis';

const { MDASH } = HTML_ENTITIES;

function translateCode(keys: Readonly<Record<string, string>>, code: string | null | undefined) {
  // The code comes from data, so only own keys count; a code such as "constructor" would otherwise
  // find an inherited member. An unknown code gives an empty string.
  const key = code && Object.hasOwn(keys, code) ? keys[code] : undefined;
  return key ? translate(key) : '';
}

const formatWheel = (wheel: string | null | undefined) =>
  translateCode(TPMS_WHEEL_POSITION_STRINGCODE, wheel);

const formatAxle = (axle: unknown) => combineStrings([translate('cvl_tpms_axle'), axle]);

const formatBar = (pressure: unknown) => (isNumber(pressure) ? formatPressure(pressure) : MDASH);

/**
 * The sensor issue is checked first, so a pressure that is still in the state is not shown for
 * such a tyre.
 */
export const formatTirePressure = (tire: TpmsTire): string =>
  hasNoSensorIssue(tire) ? MDASH : formatBar(tire.state?.pressure);

export function formatRecommendedPressure(tire: TpmsTire, chassis?: TpmsChassis): string {
  // Matches by axle number, not by array position. No matching axle leaves undefined, which
  // formatBar turns into a dash.
  const axle = getChassiAxles(chassis).find(({ axleNo }) => axleNo === getTireAxle(tire));
  return formatBar(axle?.recommendedPressure);
}

/** "Axle 2, L1" */
export const formatTirePosition = ({ location }: TpmsTire): string =>
  combineStrings(
    [isValidNumber(location?.axle) && formatAxle(location.axle), formatWheel(location?.wheel)],
    ', ',
  );

/** "Normal" requires a trustworthy reading; the absence of an issue is not enough. */
export function formatTireTemperature(tire: TpmsTire): string {
  // An issue outranks the reading: the tyre is reported as high even if no temperature came with
  // it.
  if (hasTemperatureIssues(tire)) return translate('cvl_tpms_temperature_high');
  const isFaulty = getIssues(tire).some(
    ({ type }) => type === OBJECT_ISSUE_TYPES.FAULTY_SIGNAL_TEMPERATURE,
  );
  return isNumber(tire.state?.temperature) && !isFaulty
    ? translate('cvl_tpms_temperature_normal')
    : MDASH;
}

export const formatTireBatteryStatus = (tire: TpmsTire): string =>
  translateCode(BATTERY_STATUS_STRINGCODE, tire.state?.batteryStatus);

function formatIssuePositions(issue: TpmsTireIssue): string {
  // At most two positions are used; with fewer, the variables are undefined.
  const [first, second] = getIssuePositions(issue).map(formatWheel);
  switch (issue.type) {
    case OBJECT_ISSUE_TYPES.AXLE_PRESSURE_DIFFERENCE:
    case OBJECT_ISSUE_TYPES.AXLE_TEMPERATURE_DIFFERENCE:
      // The difference concerns the axle as a whole, so naming a wheel would mislead.
      return '';
    case OBJECT_ISSUE_TYPES.DUAL_WHEEL_PRESSURE_DIFFERENCE:
      return combineStrings([first, second]);
    default:
      // Falls back to the text for a missing position, both when there is none and when its code
      // is unknown.
      return first || formatWheel('MISSING');
  }
}

const formatIssueType = ({ type }: TpmsTireIssue) =>
  translateCode(TPMS_ISSUE_TYPE_STRINGCODES, type);

/** "Axle 2, L1: pressure too low" */
export function formatIssue(issue: TpmsTireIssue): string {
  const positions = formatIssuePositions(issue);
  // The colon is added only to a non-empty position. "L1" and "low" give "L1: low", then "Axle 2,
  // L1: low"; without a position the result is "Axle 3, uneven".
  const detail = combineStrings([positions && `${positions}:`, formatIssueType(issue)]);
  return combineStrings([formatAxle(issue.axle), detail], ', ');
}

/** For screen readers: what the drawing shows by position and colour. */
export const describeTire = (tire: TpmsTire): string =>
  combineStrings(
    [formatTirePosition(tire), formatTirePressure(tire), ...getIssues(tire).map(formatIssueType)],
    ', ',
  );
