import { fireEvent, render, screen } from '@testing-library/react-native';
import { SwitchToggle } from './SwitchToggle';

const press = () => fireEvent.press(screen.getByRole('switch'));

test('toggles immediately, then follows the value prop', async () => {
  const onToggle = jest.fn();
  const { rerender } = await render(<SwitchToggle onToggle={onToggle} />);
  await press();
  expect(onToggle).toHaveBeenCalledWith(true);
  expect(screen.getByRole('switch')).toBeChecked();
  // The parent accepts the new value, then reverts it.
  await rerender(<SwitchToggle onToggle={onToggle} value />);
  await rerender(<SwitchToggle onToggle={onToggle} />);
  expect(screen.getByTestId('switch-toggle-button-is-off')).toBeOnTheScreen();
});

test('is fully controlled when only `onPress` is given', async () => {
  const onPress = jest.fn();
  await render(<SwitchToggle onPress={onPress} value />);
  await press();
  expect(onPress).toHaveBeenCalledWith(true);
  expect(screen.getByRole('switch')).toBeChecked();
});

test('ignores presses while disabled', async () => {
  const onToggle = jest.fn();
  await render(<SwitchToggle disabled onToggle={onToggle} value />);
  await press();
  expect(onToggle).not.toHaveBeenCalled();
  expect(screen.getByRole('switch')).toBeChecked();
});
