import { call, takeEvery } from 'typed-redux-saga';
import { apiAction, fetchApiAction } from '@/server/effects/apiCall';
import { writeSaga } from '@/server/effects/writeSaga';
import { ROUTES } from '@/server/model/routes';
import {
  IO_PORT_STATES,
  type IoPortState,
  type ObjectOutput,
  objectOutputPropType,
} from '@/vocabulary/objectPorts';
import {
  getObjectOutputId,
  OBJECT_OUTPUTS_RESOURCE_NAME,
  SWITCH_OBJECT_OUTPUT,
  type SwitchObjectOutputAction,
} from '../state/objectOutputs';
import { createObjectSagas } from './createObjectSagas';

const { objectResourceSaga, readSaga } = createObjectSagas<readonly ObjectOutput[]>({
  resourceName: OBJECT_OUTPUTS_RESOURCE_NAME,
  route: ROUTES.OBJECTS,
  schema: objectOutputPropType,
  getRequest: (objectId) => ({ routeSuffix: [objectId, 'outputs'] }),
});

export function* switchObjectOutputSaga({ index, objectId, state }: SwitchObjectOutputAction) {
  yield* writeSaga<IoPortState>({
    resourceName: OBJECT_OUTPUTS_RESOURCE_NAME,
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
      return outputs?.find((output) => (output.index ?? 0) === index)?.state ?? undefined;
    },
  });
}

export function* objectOutputsSaga() {
  yield* takeEvery(SWITCH_OBJECT_OUTPUT, switchObjectOutputSaga);
  yield* objectResourceSaga();
}
