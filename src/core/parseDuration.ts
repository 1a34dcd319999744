const AMOUNT = String.raw`(-?\d+(?:\.\d+)?)`;
const ISO_8601_DURATION = new RegExp(
  `^(-)?P(?=.)(?:${AMOUNT}Y)?(?:${AMOUNT}M)?(?:${AMOUNT}W)?(?:${AMOUNT}D)?(?:T(?=.)(?:${AMOUNT}H)?(?:${AMOUNT}M)?(?:${AMOUNT}S)?)?$`,
);

/**
 * The seconds of an ISO 8601 duration, signed as a whole ("-PT1H5M") or by part ("PT-1H-5M"). A year
 * counts as 365 days and a month as 30.
 */
export function parseDuration(value: unknown): number | undefined {
  const match = typeof value === 'string' && ISO_8601_DURATION.exec(value);
  if (!match) return undefined;
  const [, sign, years = 0, months = 0, weeks = 0, days = 0, hours = 0, minutes = 0, seconds = 0] =
    match;
  const allDays = Number(years) * 365 + Number(months) * 30 + Number(weeks) * 7 + Number(days);
  const total = ((allDays * 24 + Number(hours)) * 60 + Number(minutes)) * 60 + Number(seconds);
  return sign ? 0 - total : total;
}
