import { toMoment } from '@/intl/model/moments';

const TIME = /^([01]?\d|2[0-3]):([0-5]\d)(?:\s(AM|PM|am|pm))?$/;
const NOON = 12;

/** `undefined` for an invalid time. Hours from 13 on ignore AM and PM. */
export function parseExecutionTime(text: string): { hour: number; minute: number } | undefined {
  const [, hours, minutes, meridiem] = TIME.exec(text) ?? [];
  if (!hours) return undefined;
  const hour = Number(hours);
  const offset = meridiem?.toUpperCase() === 'PM' ? NOON : 0;
  return {
    hour: meridiem && hour <= NOON ? (hour % NOON) + offset : hour,
    minute: Number(minutes),
  };
}

/** The device's wall-clock time with its offset on that day; midnight if there is no time. */
export function getExecutionDateTime(executionDate: string, executionTime: string): string {
  const { hour, minute } = parseExecutionTime(executionTime) ?? { hour: 0, minute: 0 };
  const day = toMoment(executionDate);
  // An hour repeats when the clocks go back, and setting it again would pick the first of the two.
  const isSame = day.hour() === hour && day.minute() === minute;
  const time = isSame ? day : toMoment(day.toDate().setHours(hour, minute));
  return time.format('YYYY-MM-DDTHH:mm:[00]Z');
}
