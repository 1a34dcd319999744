/*
 * Gives units whose index is divisible by 3 the same three lines. The states alternate with the
 * sum of both indexes, so unit 3 has ON, OFF, ON and unit 6 has OFF, ON, OFF.
 */
import { defineResource } from '../core/resource.ts';

const LINES = [
  { name: 'Ladetür', type: 'INPUT' },
  { name: 'Kühlung', type: 'INPUT' },
  { name: 'Nebenantrieb', type: 'PTO' },
];

export const objectInputs = defineResource({
  name: 'objectInputs',
  key: 'inputId',
  path: 'objects/:objectId/inputs',
  permissions: ['viewObject'],
  records: ({ units }) =>
    units
      .filter(({ index }) => index % 3 === 0)
      .flatMap(({ objectId, index: unit }) =>
        LINES.map((line, index) => ({
          inputId: `${objectId}-${index}`,
          objectId,
          index,
          ...line,
          state: (unit + index) % 2 ? 'ON' : 'OFF',
        })),
      ),
});
