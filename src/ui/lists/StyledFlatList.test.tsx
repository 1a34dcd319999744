import '@shopify/flash-list/jestSetup';
import { act, render, screen } from '@testing-library/react-native';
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

test('says that there is nothing only when that is known', async () => {
  const { rerender } = await render(renderList([], true));
  expect(screen.queryByText('Cancel')).toBeNull();
  await rerender(renderList([], false));
  expect(screen.getByText('Cancel')).toBeOnTheScreen();
  await rerender(renderList(['a', 'b'], false));
  expect(screen.queryByText('Cancel')).toBeNull();
  expect(screen.getByText('1 b')).toBeOnTheScreen();
});

test('a pull shows until the data is there, and long enough to be seen', async () => {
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
