import { ObjectColors, ObjectTypes } from '@/vocabulary/objectTypes';
import { choosePicture } from './choosePicture';
import { PAINTS } from './paints';
import { SHAPES } from './shapes';

const BLUE_VAN = { shape: SHAPES.van, paint: PAINTS.blue };

test.each([
  ['taxi', 'ivory', SHAPES.taxi, PAINTS.ivory],
  ['firetruck', 'red', SHAPES.firetruck, PAINTS.red],
  ['heavyweight_truck_trailer', 'grey', SHAPES.heavyweight_truck_trailer, PAINTS.grey],
])('%s in %s has its own picture', (type, color, shape, paint) => {
  expect(choosePicture(type, color)).toEqual({ shape, paint });
});

test.each([
  ['taxi', 'uk'],
  ['car', 'ivory'],
  ['firetruck', 'blue'],
  ['taxi_uk', 'white'],
  ['hovercraft', 'red'],
  ['constructor', 'red'],
  ['car', ''],
])('"%s" in "%s" falls back to the blue van', (type, color) => {
  expect(choosePicture(type, color)).toEqual(BLUE_VAN);
});

test('every type has a picture in each of its colours', () => {
  const pictures = Object.values(ObjectTypes).flatMap((type) =>
    Object.values(ObjectColors).map((color) => choosePicture(type, color)),
  );
  const own = pictures.filter(({ shape, paint }) => shape !== SHAPES.van || paint !== PAINTS.blue);
  // 56 types in eight colours, minus the blue van itself, plus nine with special colours.
  expect(own).toHaveLength(56 * 8 - 1 + 9);
});
