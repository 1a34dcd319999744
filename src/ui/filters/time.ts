const LAST_HOUR = 23;
const NOON = 12;

/** Strips AM/PM: "10:45 PM" becomes "10:45". */
export const getNumeralTimeValue = (time: string): string => time.split(' ')[0] ?? '';

export const getMeridiem = (time: string): string | undefined =>
  /[AP]M$/i.exec(time)?.[0].toUpperCase();

/** Formats typed input as a time: "1430" and "14.30" become "14:30", "915" becomes "09:15". */
export function maskTime(typed: string): string {
  const [, typedHours, typedMinutes = ''] = /^(\d{1,2})\D(.*)/.exec(typed) ?? [];
  const digits = typed.replace(/\D/g, '');
  const isShort = Number(digits.slice(0, 2)) > LAST_HOUR;
  const hours = typedHours ?? (isShort ? `0${digits[0]}` : digits.slice(0, 2));
  const minutes = typedHours ? typedMinutes.replace(/\D/g, '') : digits.slice(isShort ? 1 : 2);
  return minutes || typedHours ? `${hours}:${minutes.slice(0, 2)}` : hours;
}

/** On a 12-hour clock "230" is "2:30", until a fourth digit makes it a 24-hour time: "23:05". */
export function mask12HourTime(typed: string): string {
  const digits = typed.replace(':', '');
  if (/^(1[3-5]|2[0-3])\d$/.test(digits)) return `${digits[0]}:${digits.slice(1)}`;
  return maskTime(/^(1[3-9]|2[0-3])[0-5]\d$/.test(digits) ? digits : typed);
}

/** Converts to 12-hour time. Hours of 00 or above 12 override `meridiem` in a full time. */
export function to12HourTime(time: string, meridiem: string): string {
  const [hours, minutes] = time.split(':');
  if (minutes?.length === 2) {
    if (hours === '00') return `${NOON}:${minutes} AM`;
    const hour = Number(hours) - NOON;
    if (hour > 0) return `${String(hour).padStart(2, '0')}:${minutes} PM`;
  }
  return `${time} ${meridiem}`;
}
