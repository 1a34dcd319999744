const AMOUNT = String.raw`(-?\d+(?:\.\d+)?)`;
// Years and months are not supported, because they have no fixed length.
const ISO_8601_DURATION = new RegExp(
  `^(-)?P(?=.)(?:0Y)?(?:0M)?(?:${AMOUNT}W)?(?:${AMOUNT}D)?(?:T(?=.)(?:${AMOUNT}H)?(?:${AMOUNT}M)?(?:${AMOUNT}S)?)?$`,
);

/** The seconds of an ISO 8601 duration, signed as a whole ("-PT1H5M") or by part ("PT-1H-5M"). */
export function parseDuration(value: unknown): number | undefined {
  const match = typeof value === 'string' && ISO_8601_DURATION.exec(value);
  if (!match) return undefined;
  const days = Number(match[2] ?? 0) * 7 + Number(match[3] ?? 0);
  const minutes = (days * 24 + Number(match[4] ?? 0)) * 60 + Number(match[5] ?? 0);
  const seconds = minutes * 60 + Number(match[6] ?? 0);
  return match[1] ? 0 - seconds : seconds;
}
