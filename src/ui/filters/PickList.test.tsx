import '@shopify/flash-list/jestSetup';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SearchIcon } from '@/ui/icons/SearchIcon';
import { PickList } from './PickList';

jest.useFakeTimers();

test('a search in a scrolled list shows the first match', async () => {
  const items = Array.from({ length: 300 }, (_, index) => `Truck ${index}`);
  const renderList = (searchTerm: string) => (
    <PickList
      getId={(item) => item}
      getText={(item) => item}
      items={items.filter((item) => item.endsWith(searchTerm))}
      noDataIcon={SearchIcon}
      noDataStringCode="cvl_no_vehicles"
      searchTerm={searchTerm}
      testId="item"
    />
  );
  const settle = () => act(async () => jest.advanceTimersByTime(1000));
  const { rerender } = await render(renderList(''));
  await settle();
  const scrolled = { nativeEvent: { contentOffset: { y: 20_000 } } };
  await fireEvent.scroll(screen.getByText('Truck 0'), scrolled);
  await settle();
  expect(screen.queryByText('Truck 0')).toBeNull();
  await rerender(renderList('0'));
  await settle();
  expect(screen.getByText('Truck 0')).toBeOnTheScreen();
});
