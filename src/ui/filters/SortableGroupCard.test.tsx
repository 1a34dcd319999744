import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { arrangeItems } from '@/core/lists';
import { SortableGroupCard } from './SortableGroupCard';

const HIDDEN = 'driver';

function Parent() {
  const [order, setOrder] = useState(['name', HIDDEN, 'number', 'time']);
  return (
    <SortableGroupCard
      buttons={order.filter((key) => key !== HIDDEN).map((key) => ({ key, text: key }))}
      onChange={(key, position) => setOrder(arrangeItems(order, key, position))}
      order={order}
    />
  );
}

test('moves an entry above the previous visible one, skipping hidden entries', async () => {
  await render(<Parent />);
  await fireEvent.press(screen.getByTestId('sortable-group-card-button-up-2'));
  await fireEvent.press(screen.getByTestId('sortable-group-card-button-up-1'));
  expect(screen.getAllByText(/^\d\. /).map(({ props }) => props.children)).toEqual([
    '1. time',
    '2. name',
    '3. number',
  ]);
  expect(screen.queryByTestId('sortable-group-card-button-up-0')).toBeNull();
});
