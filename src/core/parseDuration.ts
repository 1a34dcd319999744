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
  const [years = 0, months = 0, weeks = 0, days = 0, hours = 0, minutes = 0, seconds = 0] = match
    .slice(2)
    .map((amount = '0') => Number(amount));
  const allDays = years * 365 + months * 30 + weeks * 7 + days;
  const total = ((allDays * 24 + hours) * 60 + minutes) * 60 + seconds;
  return match[1] ? 0 - total : total;
}
