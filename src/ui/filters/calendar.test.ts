import { getMomentLocale, toMoment } from '@/intl/model/moments';
import { getWeekdays, getWeeks } from './calendar';

// 1 March 2026 is a Sunday.
test.each([
  { locale: 'en-US', firstDay: 'Sun', index: 0, weeks: 5 },
  { locale: 'en-GB', firstDay: 'Mon', index: 6, weeks: 6 },
])('in $locale the week begins on $firstDay', ({ locale, firstDay, index, weeks }) => {
  const month = toMoment('2026-03-15T12:00:00Z').locale(getMomentLocale(locale));
  expect(getWeekdays(month)[0]).toBe(firstDay);
  expect(getWeeks(month)).toHaveLength(weeks);
  expect(getWeeks(month)[0]?.[index]?.format('YYYY-MM-DD')).toBe('2026-03-01');
});
