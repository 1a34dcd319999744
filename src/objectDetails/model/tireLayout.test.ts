/*
 * Checks how objects map to a drawing and where tyres end up in it. The cases cover the choice of
 * shape and cabin, the number of wheels drawn per axle, and tyres whose location is incomplete or
 * doesn't fit the axle.
 */
import type { MaybeObject } from '@/objects/model/enrichedObject';
import type { TpmsTire } from '@/vocabulary/tires';
import { getChassisKind, layOutTires } from './tireLayout';

const truck = getChassisKind({ objectClass: 'VEHICLE', type: 'truck' });

// The trailer class outranks the type "bus", and an object without a type falls back to the truck
// shape. Only vehicles have a cabin.
test.each<[MaybeObject, string, boolean]>([
  [{ objectClass: 'VEHICLE', type: 'truck_wrecker' }, 'truck', true],
  [{ objectClass: 'VEHICLE', type: 'wrecker' }, 'bus', true],
  [{ objectClass: 'TRAILER', type: 'bus' }, 'trailer', false],
  [{ objectClass: 'MACHINERY' }, 'truck', false],
])('%j is drawn as a %s', (object, family, hasCabin) => {
  // Axle 2 comes first, so the cabin must follow the axle number and not the row's position.
  const layout = layOutTires(getChassisKind(object), [{ axleNo: 2 }, { axleNo: 1 }], []);
  expect(layout.family).toBe(family);
  expect(layout.rows.map(({ isCabin }) => isCabin)).toEqual([false, hasCabin]);
});

// The second pair of wheels appears from a count of 3 and the third from 5. A missing count still
// draws the outer pair, and 8 adds nothing beyond six.
test.each([
  [undefined, 'L1 R1'],
  [2, 'L1 R1'],
  [3, 'L1 L2 R2 R1'],
  [4, 'L1 L2 R2 R1'],
  [5, 'L1 L2 L3 R3 R2 R1'],
  [8, 'L1 L2 L3 R3 R2 R1'],
])('a wheel count of %p draws %s', (wheelCount, wheels) => {
  const [row] = layOutTires(truck, [{ wheelCount }], []).rows;
  expect(row?.wheels.map(({ wheel }) => wheel).join(' ')).toBe(wheels);
});

// Of two tyres in the same place the later one wins. A tyre without an axle goes to axle 1, one on
// a wheel the axle lacks is kept but not drawn, and the position ST, which has no slot, is left
// out.
test('places each tyre by its own axle and wheel', () => {
  const tires: TpmsTire[] = [
    { tireId: 'replaced', location: { axle: 2, wheel: 'R1' } },
    { tireId: 'rear', location: { axle: 2, wheel: 'R1' } },
    { tireId: 'no axle', location: { wheel: 'L1' } },
    { tireId: 'no slot', location: { axle: 1, wheel: 'L2' } },
    { tireId: 'spare', location: { axle: 1, wheel: 'ST' } },
  ];
  const axles = [1, 2].map((axleNo) => ({ axleNo, wheelCount: 2 }));
  const placed = layOutTires(truck, axles, tires).rows.map(({ wheels }) =>
    wheels.map(({ isDrawn, tire, wheel }) => [wheel, tire?.tireId, isDrawn]),
  );
  expect(placed).toEqual([
    [
      ['L1', 'no axle', true],
      ['L2', 'no slot', false],
      ['R1', undefined, true],
    ],
    [
      ['L1', undefined, true],
      ['R1', 'rear', true],
    ],
  ]);
});
