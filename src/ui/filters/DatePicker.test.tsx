import { render, screen } from '@testing-library/react-native';
import { DatePicker } from './DatePicker';

test.each([undefined, '', 'soon'])('selects today when the value is %j', async (value) => {
  jest.useFakeTimers({ now: new Date(2026, 2, 18, 12) });
  await render(<DatePicker allowRangeSelection={false} value={value} visibleMonth={value} />);
  expect(screen.getByTestId('day-2026-03-18')).toBeSelected();
});
