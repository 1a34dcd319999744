import '@shopify/flash-list/jestSetup';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SearchIcon } from '@/ui/icons/SearchIcon';
import { StyledFlatList } from './StyledFlatList';

jest.useFakeTimers();

const renderList = (data: string[], isFetching: boolean, onRefresh?: () => void) => (
  <StyledFlatList
    data={data}
    isFetching={isFetching}
    keyExtractor={(row) => row}
    noDataIcon={SearchIcon}
    noDataStringCode="cvl_cancel"
    onRefresh={onRefresh}
    renderItem={({ index, item }) => <Text>{`${index} ${item}`}</Text>}
    testId="list"
  />
);

test('shows the empty state only once fetching has finished', async () => {
  const { rerender } = await render(renderList([], true));
  expect(screen.queryByText('Cancel')).toBeNull();
  await rerender(renderList([], false));
  expect(screen.getByText('Cancel')).toBeOnTheScreen();
  await rerender(renderList(['a', 'b'], false));
  expect(screen.queryByText('Cancel')).toBeNull();
  expect(screen.getByText('1 b')).toBeOnTheScreen();
});

test('shows the refresh indicator while fetching, and for a minimum time', async () => {
  const onRefresh = jest.fn();
  const { rerender } = await render(renderList(['a'], false, onRefresh));
  const isRefreshing = () => screen.getByTestId('list').props.refreshControl.props.refreshing;
  await act(async () => screen.getByTestId('list').props.refreshControl.props.onRefresh());
  expect(onRefresh).toHaveBeenCalledTimes(1);
  await rerender(renderList(['a'], true, onRefresh));
  await act(async () => jest.advanceTimersByTime(5000));
  expect(isRefreshing()).toBe(true);
  await rerender(renderList(['a'], false, onRefresh));
  await act(async () => jest.advanceTimersByTime(1000));
  expect(isRefreshing()).toBe(false);
});

test.each([
  ['show while the list is at the top', 0, 0],
  ['do not move the rows that the user has scrolled to', 450, 100],
])('new rows %s', async (_, y, shift) => {
  const rows = Array.from({ length: 30 }, (_row, index) => String(index));
  const { rerender } = await render(renderList(rows, false));
  const settle = () => act(async () => jest.advanceTimersByTime(1000));
  // Phones scroll along with the first view of the list.
  const getAnchor = () => {
    const [anchor] = screen.getByTestId('list').queryAll(({ props }) => props.style?.height === 0);
    return anchor?.props.style.top;
  };
  await settle();
  await fireEvent.scroll(screen.getByTestId('list'), { nativeEvent: { contentOffset: { y } } });
  await settle();
  const before = getAnchor();
  await rerender(renderList(['new', ...rows], false));
  await settle();
  expect(getAnchor() - before).toBe(shift);
});

test('a row may report its size after the list has lost it', async () => {
  const { rerender } = await render(renderList(['a', 'b'], false));
  const onLayout = screen.getByText('1 b').parent?.props.onLayout;
  await rerender(renderList(['a'], false));
  const layout = { height: 60, width: 300, x: 0, y: 100 };
  await act(async () => onLayout({ nativeEvent: { layout } }));
  expect(screen.getByText('0 a')).toBeOnTheScreen();
});
