import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { configureIntl } from '@/intl/model/configureIntl';
import { TimeSelector } from './TimeSelector';

const reported = jest.fn();

function Parent({ first = '' }: { first?: string }) {
  const [time, setTime] = useState(first);
  const change = (text: string) => {
    reported(text);
    setTime(text);
  };
  return <TimeSelector onChange={change} value={time} />;
}

const getField = () => screen.getByTestId('text-input-mask');

test.each([
  { locale: 'en-GB', typed: '1430', expected: '14:30' },
  { locale: 'en-GB', typed: '915', expected: '09:15' },
  { locale: 'en-GB', typed: '9.15', expected: '9:15' },
  { locale: 'en-GB', typed: '143', expected: '14:3' },
  { locale: 'en-GB', typed: '14305', expected: '14:30' },
  { locale: 'en-US', typed: '0915', expected: '09:15 AM' },
  { locale: 'en-US', typed: '1430', expected: '02:30 PM' },
  { locale: 'en-US', typed: '0030', expected: '12:30 AM' },
  { locale: 'en-US', typed: '100', expected: '10:0 AM' },
  { locale: 'en-US', typed: '005', expected: '00:5 AM' },
  { locale: 'en-US', typed: '130', expected: '1:30 AM' },
  { locale: 'en-US', typed: '230', expected: '2:30 AM' },
  { locale: 'en-US', typed: '2305', expected: '11:05 PM' },
] as const)('$locale: $typed is $expected', async ({ locale, typed, expected }) => {
  configureIntl({ locale, useMetricSystem: true });
  await render(<Parent />);
  const user = userEvent.setup();
  await user.type(getField(), typed);
  expect(reported).toHaveBeenLastCalledWith(expected);
});

test('a digit deleted from a full time leaves the others in place', async () => {
  configureIntl({ locale: 'en-GB', useMetricSystem: true });
  await render(<Parent first="10:00" />);
  await userEvent.setup().type(getField(), '{Backspace}');
  expect(reported).toHaveBeenLastCalledWith('10:0');
});

test('keeps PM while the time is retyped, until AM/PM is toggled', async () => {
  configureIntl({ locale: 'en-US', useMetricSystem: true });
  await render(<Parent first="2:45 PM" />);
  await fireEvent.changeText(getField(), '');
  await fireEvent.changeText(getField(), '2:4');
  expect(reported).toHaveBeenLastCalledWith('2:4 PM');
  await fireEvent.press(screen.getByTestId('am-pm-toggle-button'));
  expect(reported).toHaveBeenLastCalledWith('2:4 AM');
});
