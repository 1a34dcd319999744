import { ObjectColors, ObjectTypes } from '@/vocabulary/objectTypes';
import { choosePicture } from './choosePicture';
import { PAINTS } from './paints';
import { SHAPES } from './shapes';

const BLUE_VAN = { shape: SHAPES.van, paint: PAINTS.blue };

test.each([
  ['taxi', 'ivory', SHAPES.taxi, PAINTS.ivory],
  ['firetruck', 'red', SHAPES.firetruck, PAINTS.red],
  ['heavyweight_truck_trailer', 'grey', SHAPES.heavyweight_truck_trailer, PAINTS.grey],
])('%s in %s has its picture', (type, color, shape, paint) => {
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
])('"%s" in "%s" is shown as a blue van', (type, color) => {
  expect(choosePicture(type, color)).toEqual(BLUE_VAN);
});

test('every type has a picture, and every standard colour is seen', () => {
  const pictures = Object.values(ObjectTypes).flatMap((type) =>
    Object.values(ObjectColors).map((color) => choosePicture(type, color)),
  );
  const own = pictures.filter(({ shape, paint }) => shape !== SHAPES.van || paint !== PAINTS.blue);
  // 56 types in eight colours but the blue van itself, and nine pictures in colours of their own.
  expect(own).toHaveLength(56 * 8 - 1 + 9);
});
