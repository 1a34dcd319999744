import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { configureIntl } from '@/intl/model/configureIntl';
import type { Interval } from '@/intl/model/intervals';
import {
  getDatePickerPredefinedPeriods,
  getPeriodInterval,
  PERIODS,
  type Period,
} from '@/intl/model/periods';
import { ScreenFocusContext } from '@/ui/layout/ScreenFocusContext';
import { PeriodFilter } from './PeriodFilter';

const translations = {
  'en-GB': { cvl_custom: 'Custom', mdx_period_last_month: 'Last month', mdx_period_today: 'Today' },
};
let interval: Interval | undefined;

function Parent() {
  const [period, setPeriod] = useState<Period>();
  interval = period && getPeriodInterval(period);
  return (
    <PeriodFilter
      max={Date.now()}
      maxRangeDuration={7}
      onChangeInterval={(next) => {
        interval = getPeriodInterval(next);
        setPeriod(next);
      }}
      predefinedPeriods={getDatePickerPredefinedPeriods([
        PERIODS.PERIOD_TODAY,
        PERIODS.PERIOD_LAST_MONTH,
      ])}
      value={interval}
    />
  );
}

const getDay = (day: string) => screen.getByTestId(`day-${day}`);
const press = (day: string) => fireEvent.press(getDay(day));
const getChoice = (name: string) => screen.getByRole('radio', { name });
const local = (...parts: [number, number, number, number?, number?, number?, number?]) =>
  new Date(...parts).toISOString();

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 2, 30, 12) });
  configureIntl({ locale: 'en-GB', translations, useMetricSystem: true });
});

test('two presses select a range of whole days, even across a DST change', async () => {
  await render(<Parent />);
  await press('2026-03-27');
  expect(interval).toEqual({ start: local(2026, 2, 27) });
  await press('2026-03-30');
  expect(interval).toEqual({
    start: local(2026, 2, 27),
    end: local(2026, 2, 30, 23, 59, 59, 999),
  });
});

test('disables days that would make an invalid range', async () => {
  await render(<Parent />);
  expect(getDay('2026-03-31')).toBeDisabled();
  await press('2026-03-10');
  expect(getDay('2026-03-16')).toBeEnabled();
  expect(getDay('2026-03-17')).toBeDisabled();
  // Picking a day before the start begins a new range.
  await press('2026-03-09');
  expect(interval).toEqual({ start: local(2026, 2, 9) });
  await press('2026-03-12');
  expect(getDay('2026-03-30')).toBeEnabled();
});

test.each(['hidden', 'closed'])(
  'a range left unfinished in a %s screen becomes a single day',
  async (how) => {
    const renderScreen = (isFocused: boolean) => (
      <ScreenFocusContext value={isFocused}>
        <Parent />
      </ScreenFocusContext>
    );
    const { rerender, unmount } = await render(renderScreen(true));
    await press('2026-03-10');
    await (how === 'hidden' ? rerender(renderScreen(false)) : unmount());
    expect(interval?.end).toBe(local(2026, 2, 10, 23, 59, 59, 999));
  },
);

test('after midnight a preset is still selected, but a day from the calendar is not today', async () => {
  const { rerender } = await render(<Parent />);
  await fireEvent.press(screen.getByText('Today'));
  jest.setSystemTime(new Date(2026, 2, 31));
  await rerender(<Parent />);
  expect(getChoice('Today')).toBeChecked();
  await press('2026-03-31');
  await press('2026-03-31');
  expect(getChoice('Today')).toBeChecked();
  jest.setSystemTime(new Date(2026, 3, 1));
  await rerender(<Parent />);
  expect(getChoice('Today')).not.toBeChecked();
});

test('a preset shows its month, and choosing Custom clears the preset', async () => {
  await render(<Parent />);
  await fireEvent.press(screen.getByText('Last month'));
  expect(interval?.start).toBe(local(2026, 1, 1));
  expect(getDay('2026-02-28')).toBeSelected();
  expect(getChoice('Last month')).toBeChecked();
  await fireEvent.press(screen.getByText('Custom'));
  expect(getChoice('Last month')).not.toBeChecked();
  expect(interval?.start).toBe(local(2026, 1, 1));
  await fireEvent.press(screen.getByTestId('next-month'));
  expect(getDay('2026-03-30')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Last month'));
  expect(getDay('2026-02-28')).toBeOnTheScreen();
});
