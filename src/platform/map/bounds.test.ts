import { getBounds, limitPadding } from './bounds';

const at = (latitude: number, longitude: number) => ({ latitude, longitude });

test.each([
  ['invalid positions are ignored', [at(54, 9), at(NaN, 0), at(91, 0), at(53, 10)], [9, 10]],
  ['a fleet on both sides of the date line', [at(-17, 178), at(-14, -172)], [178, 188]],
  ['a fleet on both sides of Greenwich', [at(51, -3), at(52, 5)], [-3, 5]],
  ['a single spot gets some room', [at(54, 9), at(54, 9)], [8.999, 9.001]],
])('%s', (_, positions, [west = 0, east = 0]) => {
  expect(getBounds(positions)).toMatchObject({
    east: expect.closeTo(east, 6),
    west: expect.closeTo(west, 6),
  });
});

test('there is no box without a valid position', () => {
  expect(getBounds([at(NaN, NaN)])).toBeUndefined();
});

test('padding shrinks only where it would leave no room', () => {
  const padding = { bottom: 260, left: 50, right: 50, top: 150 };
  expect(limitPadding(padding, 390, 760)).toEqual(padding);
  expect(limitPadding(padding, 760, 293)).toEqual({ bottom: 130, left: 25, right: 25, top: 75 });
});
