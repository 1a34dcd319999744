import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { StyledButton } from './StyledButton';
import { TextInput } from './TextInput';

const SEND = 'Send';

jest.useFakeTimers();

const wait = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));
const getField = () => screen.getByTestId('text-input');

test('debounces onChange', async () => {
  const onChange = jest.fn();
  await render(<TextInput onChange={onChange} />);
  for (const text of ['a', 'ab', 'abc']) {
    await fireEvent.changeText(getField(), text);
    await wait(50);
  }
  expect(onChange).not.toHaveBeenCalled();
  await wait(50);
  expect(onChange.mock.calls).toEqual([['abc']]);
});

function Form({ onSend }: { onSend: (text: string) => void }) {
  const [text, setText] = useState('');
  return (
    <>
      <TextInput onChange={setText} />
      <StyledButton onPress={() => onSend(text)}>{SEND}</StyledButton>
    </>
  );
}

test('flushes pending text before a button press', async () => {
  const onSend = jest.fn();
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  await render(<Form onSend={onSend} />);
  await fireEvent.changeText(getField(), 'secret');
  await user.press(screen.getByText(SEND));
  expect(onSend).toHaveBeenCalledWith('secret');
});

test('a text that is over the limit can be shortened', async () => {
  const onChange = jest.fn();
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  await render(<TextInput defaultValue="abcdef" maxLength={3} onChange={onChange} />);
  await user.type(getField(), '{Backspace}');
  expect(onChange).toHaveBeenLastCalledWith('abcde');
});

test('clearing cancels the pending change', async () => {
  const onChange = jest.fn();
  await render(<TextInput onChange={onChange} />);
  await fireEvent(getField(), 'focus');
  await fireEvent.changeText(getField(), 'abc');
  onChange.mockClear();
  await fireEvent.press(screen.getByTestId('clear-button'));
  await wait(1000);
  expect(onChange).toHaveBeenLastCalledWith('');
});

test('clearing also drops the initial text, which Android would restore', async () => {
  await render(<TextInput defaultValue="abc" />);
  await fireEvent(getField(), 'focus');
  await fireEvent.press(screen.getByTestId('clear-button'));
  expect(getField().props.defaultValue).toBe('');
});

test.each([
  [1, 'Hafenstr. 5 20457 Hamburg'],
  [3, 'Hafenstr. 5\r\n20457 Hamburg\n'],
])('pasted line breaks in a field of %i lines', async (numberOfLines, expected) => {
  const onChange = jest.fn();
  await render(<TextInput numberOfLines={numberOfLines} onChange={onChange} />);
  await fireEvent.changeText(getField(), 'Hafenstr. 5\r\n20457 Hamburg\n');
  await wait(100);
  expect(onChange).toHaveBeenCalledWith(expected);
});

test('the return key submits, then flushes the pending text', async () => {
  const calls: string[] = [];
  await render(
    <TextInput
      onChange={(text) => calls.push(text)}
      onSubmitEditing={() => calls.push('submit')}
    />,
  );
  await fireEvent.changeText(getField(), 'abc');
  await fireEvent(getField(), 'submitEditing');
  expect(calls).toEqual(['submit', 'abc']);
});

test('the privacy button reveals secure text', async () => {
  await render(<TextInput secureTextEntry />);
  expect(getField().props.secureTextEntry).toBe(true);
  await fireEvent.press(screen.getByTestId('privacy-button'));
  expect(getField().props.secureTextEntry).toBe(false);
});
