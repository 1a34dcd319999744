/*
 * Checks the order of a row's action buttons and the separators between rows.
 */
import { render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { getStyledCardRows } from './getStyledCardRows';
import { StyledCardRow } from './StyledCardRow';

const getOrder = () => screen.getAllByRole('button').map(({ props }) => props.testID);

test('sorts actions by descending sortOrder, keeping ties in order', async () => {
  // The missing value counts as 0 and comes before the real 0, so the expected order also proves
  // that ties stay put.
  const controls = [-1, undefined, 3, 0].map((sortOrder) => ({
    icon: <View />,
    sortOrder,
    testId: `${sortOrder}`,
  }));
  await render(<StyledCardRow controls={[false, ...controls]} />);
  expect(getOrder()).toEqual(['3', 'undefined', '0', '-1']);
});

test('drops empty rows and separates the rest', () => {
  // Keys keep the original positions: dropping 0 and 2 leaves 1 and 3.
  const rows = getStyledCardRows([null, <View key="a" />, false, <View key="b" />]);
  expect(rows.map(({ key, props }) => [key, props.showSeparator])).toEqual([
    ['styled-card-row-1', false],
    ['styled-card-row-3', true],
  ]);
});
