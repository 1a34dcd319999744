import '@shopify/flash-list/jestSetup';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform, ScrollView, Text } from 'react-native';
import { SearchIcon } from '@/ui/icons/SearchIcon';
import { ScreenFocusContext } from '@/ui/layout/ScreenFocusContext';
import { StyledFlatList, type StyledFlatListProps } from './StyledFlatList';

jest.useFakeTimers();

const renderList = (data: string[], props?: Partial<StyledFlatListProps<string>>) => (
  <StyledFlatList
    data={data}
    keyExtractor={(row) => row}
    noDataIcon={SearchIcon}
    noDataStringCode="cvl_cancel"
    renderItem={({ index, item }) => <Text>{`${index} ${item}`}</Text>}
    testId="list"
    {...props}
  />
);

const ROWS = Array.from({ length: 30 }, (_row, index) => String(index));

/** Rows are 100 high, in a list of 900. */
const settle = () => act(async () => jest.advanceTimersByTime(1000));

async function scroll(y: number) {
  await settle();
  // On Android, the test id has a prefix.
  const list = screen.getByTestId(/list$/);
  await fireEvent.scroll(list, { nativeEvent: { contentOffset: { y } } });
  await settle();
  jest.mocked(ScrollView.prototype.scrollTo).mockClear();
}

test('shows the empty state only once fetching has finished', async () => {
  const { rerender } = await render(renderList([], { isFetching: true }));
  expect(screen.queryByText('Cancel')).toBeNull();
  await rerender(renderList([]));
  expect(screen.getByText('Cancel')).toBeOnTheScreen();
  await rerender(renderList(['a', 'b']));
  expect(screen.queryByText('Cancel')).toBeNull();
  expect(screen.getByText('1 b')).toBeOnTheScreen();
});

test('shows the refresh indicator while fetching, and for a minimum time', async () => {
  const onRefresh = jest.fn();
  const { rerender } = await render(renderList(['a'], { onRefresh }));
  const isRefreshing = () => screen.getByTestId('list').props.refreshControl.props.refreshing;
  await act(async () => screen.getByTestId('list').props.refreshControl.props.onRefresh());
  expect(onRefresh).toHaveBeenCalledTimes(1);
  await rerender(renderList(['a'], { isFetching: true, onRefresh }));
  await act(async () => jest.advanceTimersByTime(5000));
  expect(isRefreshing()).toBe(true);
  await rerender(renderList(['a'], { onRefresh }));
  await act(async () => jest.advanceTimersByTime(1000));
  expect(isRefreshing()).toBe(false);
});

test.each([
  ['show while the list is at the top', 0, 0, false],
  ['do not move the rows that the user has scrolled to', 150, 100, false],
  // As after the swipe that closes the keyboard.
  ['show in a conversation that is scrolled a little', 150, 0, true],
  ['do not move a conversation that is scrolled further', 600, 100, true],
])('new rows %s', async (_, y, shift, inverted) => {
  const { rerender } = await render(renderList(ROWS, { inverted }));
  // Phones scroll along with the first view of the list.
  const getAnchor = () => {
    const [anchor] = screen.getByTestId('list').queryAll(({ props }) => props.style?.height === 0);
    return anchor?.props.style.top;
  };
  await scroll(y);
  const before = getAnchor();
  await rerender(renderList(['new', ...ROWS], { inverted }));
  await settle();
  expect(getAnchor() - before).toBe(shift);
  const scrolled = jest.mocked(ScrollView.prototype.scrollTo).mock.calls;
  expect(scrolled).toEqual(inverted && shift === 0 ? [[{ animated: false, x: 0, y: 0 }]] : []);
});

test('Android keeps the place in a list that gets new rows on return', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const renderScreen = (isFocused: boolean, data: string[]) => (
    <ScreenFocusContext value={isFocused}>{renderList(data)}</ScreenFocusContext>
  );
  const { rerender } = await render(renderScreen(true, ROWS));
  await scroll(450);
  await rerender(renderScreen(false, ROWS));
  await rerender(renderScreen(true, ['new', ...ROWS]));
  await settle();
  expect(ScrollView.prototype.scrollTo).toHaveBeenLastCalledWith({ animated: false, x: 0, y: 550 });
});

test('the first visible row stays when the number of columns changes', async () => {
  const { rerender } = await render(renderList(ROWS, { numColumns: 1 }));
  await scroll(1000);
  await rerender(renderList(ROWS, { numColumns: 2 }));
  await settle();
  expect(ScrollView.prototype.scrollTo).toHaveBeenLastCalledWith({ animated: false, x: 0, y: 500 });
});

test('a row may report its size after the list has lost it', async () => {
  const { rerender } = await render(renderList(['a', 'b']));
  const onLayout = screen.getByText('1 b').parent?.props.onLayout;
  await rerender(renderList(['a']));
  const layout = { height: 60, width: 300, x: 0, y: 100 };
  await act(async () => onLayout({ nativeEvent: { layout } }));
  expect(screen.getByText('0 a')).toBeOnTheScreen();
});
