/*
 * Gives units whose index is divisible by 3 the same three outputs, initially off, and switches
 * them through two routes built by `turn`. The routes find an output by joining the object id and
 * the index from the path.
 */
import { HttpError } from '../core/httpError.ts';
import { action, defineResource, grants } from '../core/resource.ts';

const MAY_SWITCH = 'performObjectFunctions';
/**
 * An output without the flag is still listed, but switching it is refused with 403.
 */
const OUTPUTS = [
  { name: 'Rundumleuchte', controlFlags: [MAY_SWITCH] },
  { name: 'Standheizung', controlFlags: [MAY_SWITCH] },
  { name: 'Wegfahrsperre', controlFlags: [] },
];

/**
 * Used both to create and to look up records, so the ids agree whether the index is a number or
 * text from the path.
 */
const idOf = (objectId = '', index: number | string = '') => `${objectId}-${index}`;

const turn = (state: 'ON' | 'OFF') =>
  action(['viewObject'], ({ records, params }) => {
    const id = idOf(params.objectId, params.index);
    const output = records.get(id);
    if (!output) throw new HttpError(404, 'No such output.');
    if (!grants(output, MAY_SWITCH)) throw new HttpError(403, 'Not to be switched.');
    records.patch(id, { state });
  });

export const objectOutputs = defineResource({
  name: 'objectOutputs',
  key: 'outputId',
  path: 'objects/:objectId/outputs',
  permissions: ['viewObject'],
  records: ({ units }) =>
    units
      .filter(({ index }) => index % 3 === 0)
      .flatMap(({ objectId }) =>
        OUTPUTS.map((output, index) => ({
          outputId: idOf(objectId, index),
          objectId,
          index,
          type: 'OUTPUT',
          state: 'OFF',
          ...output,
        })),
      ),
  routes: { 'POST /:index/switchOn': turn('ON'), 'POST /:index/switchOff': turn('OFF') },
});
