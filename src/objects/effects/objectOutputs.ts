/*
 * Switches an output of an object on or off. `writeSaga` runs the change with two steps given
 * here: `send` posts the command, and `read` fetches the object's outputs and picks out the state
 * of the one concerned.
 */
import { call, takeEvery } from 'typed-redux-saga';
import { apiAction, fetchApiAction } from '@/server/effects/apiCall';
import { createObjectSagas } from '@/server/effects/createObjectSagas';
import { writeSaga } from '@/server/effects/writeSaga';
import { ROUTES } from '@/server/model/routes';
import { IO_PORT_STATES, type IoPortState } from '@/vocabulary/objectPorts';
import {
  getObjectOutputId,
  objectOutputsResource,
  switchObjectOutput,
} from '../state/objectOutputs';

const { readSaga } = createObjectSagas(objectOutputsResource);

function* switchObjectOutputSaga({
  index,
  objectId,
  state,
}: ReturnType<typeof switchObjectOutput>) {
  // The id is made from object and index, so the outputs of one vehicle do not wait for each
  // other.
  yield* writeSaga<IoPortState>({
    resourceName: objectOutputsResource.name,
    id: getObjectOutputId(objectId, index),
    value: state,
    *send(value) {
      const verb = value === IO_PORT_STATES.ON ? 'switchOn' : 'switchOff';
      const routeSuffix = [objectId, 'outputs', `${index}`, verb];
      yield* call(fetchApiAction, apiAction.post(ROUTES.OBJECTS, { routeSuffix }));
      return undefined;
    },
    *read() {
      const outputs = yield* readSaga(objectId);
      // An output without an index counts as output 0. A missing output or a null state gives
      // undefined.
      return outputs?.find((output) => (output.index ?? 0) === index)?.state ?? undefined;
    },
  });
}

export function* objectOutputsSaga() {
  yield* takeEvery(switchObjectOutput.match, switchObjectOutputSaga);
}
