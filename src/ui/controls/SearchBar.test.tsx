import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StrictMode, useState } from 'react';
import { SearchBar } from './SearchBar';
import { StyledButton } from './StyledButton';

const RESET = 'Reset';
const RENDER_TIME = 50;

jest.useFakeTimers();

const wait = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));
const getField = () => screen.getByTestId('searchBar-input');

function Search({ onSearch }: { onSearch?: (term: string) => void }) {
  const [term, setTerm] = useState('Kiel');
  return (
    <>
      <SearchBar
        defaultValue={term}
        onChangeSearchTerm={(next) => {
          onSearch?.(next);
          setTimeout(() => setTerm(next), RENDER_TIME);
        }}
      />
      <StyledButton onPress={() => setTerm('')}>{RESET}</StyledButton>
    </>
  );
}

test('a reset empties the field, even while it has the focus', async () => {
  await render(<Search />, { wrapper: StrictMode });
  await fireEvent(getField(), 'focus');
  expect(getField().props.defaultValue).toBe('Kiel');
  await fireEvent.press(screen.getByText(RESET));
  expect(getField().props.defaultValue).toBe('');
});

test('emptying the field by hand does not discard what is typed next', async () => {
  const onSearch = jest.fn();
  await render(<Search onSearch={onSearch} />);
  await fireEvent.changeText(getField(), '');
  await wait(100);
  await fireEvent.changeText(getField(), 'Husum');
  await wait(RENDER_TIME);
  await wait(100);
  expect(onSearch.mock.calls).toEqual([[''], ['Husum']]);
});
