import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { SearchBar } from '@/ui/controls/SearchBar';
import { RowContext } from './RowContext';
import { StyledListItem } from './StyledListItem';

jest.useFakeTimers();

const TOUCH = { nativeEvent: { touches: [] } };
const KEYBOARD = { nativeEvent: { detail: 0 } };

/** One row, recycled for the best match. */
function Results({ onOpen }: { onOpen: (id: string) => void }) {
  const [id, setId] = useState('Husum');
  return (
    <>
      <SearchBar onChangeSearchTerm={setId} />
      <RowContext value={id}>
        <StyledListItem onSelectionChange={onOpen} onSelectionChangeProperty={id} testId="row" />
      </RowContext>
    </>
  );
}

test.each([
  ['a tap opens the row that was touched', 300, TOUCH, [['Husum']]],
  ['a touch that outlasts its row opens nothing', 5000, TOUCH, []],
  ['an abandoned touch does not block the keyboard', 5000, KEYBOARD, [['Kiel']]],
])('right after typing, %s', async (_, duration, press, opened) => {
  const onOpen = jest.fn();
  await render(<Results onOpen={onOpen} />);
  const [search, row] = [screen.getByTestId('searchBar-input'), screen.getByTestId('row')];
  await fireEvent.changeText(search, 'Kiel');
  row.props.onStartShouldSetResponderCapture(TOUCH);
  await fireEvent(search, 'blur');
  await fireEvent(row, 'pressIn');
  await act(async () => jest.advanceTimersByTime(duration));
  await fireEvent(row, 'press', press);
  expect(onOpen.mock.calls).toEqual(opened);
});
