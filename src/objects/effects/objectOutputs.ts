import type { Action } from 'redux';
import { call, delay, race, select, take, takeEvery } from 'typed-redux-saga';
import { selectNavigationRouteName } from '@/navigation/state/navigation';
import { apiAction, fetchApiAction } from '@/server/effects/apiCall';
import { createObjectSagas } from '@/server/effects/createObjectSagas';
import { writeSaga } from '@/server/effects/writeSaga';
import { ROUTES } from '@/server/model/routes';
import { IO_PORT_STATES, type IoPortState } from '@/vocabulary/objectPorts';
import {
  getObjectOutputId,
  objectOutputsHidden,
  objectOutputsResource,
  objectOutputsShown,
  switchObjectOutput,
} from '../state/objectOutputs';

const { readSaga } = createObjectSagas(objectOutputsResource);
/** The screens on which the user has switched an output, by object id. */
const switchRoutes = new Map<string, string>();

export function* switchObjectOutputSaga({
  index,
  objectId,
  state,
}: ReturnType<typeof switchObjectOutput>) {
  switchRoutes.set(objectId, yield* select(selectNavigationRouteName));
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
      return outputs?.find((output) => (output.index ?? 0) === index)?.state ?? undefined;
    },
  });
}

const REFRESH_INTERVAL = 10_000;

/** A vehicle may apply a command long after the service has accepted it. */
function* refreshSwitchedOutputsSaga(objectId: string) {
  while (true) {
    const routeName = yield* select(selectNavigationRouteName);
    if (routeName === switchRoutes.get(objectId)) yield* readSaga(objectId);
    yield* delay(REFRESH_INTERVAL);
  }
}

export function* objectOutputsSaga() {
  yield* takeEvery(objectOutputsShown.match, function* ({ cardId, objectId }) {
    const isHidden = (action: Action): boolean =>
      objectOutputsHidden.match(action) && action.cardId === cardId;
    yield* race([call(refreshSwitchedOutputsSaga, objectId), take(isHidden)]);
  });
  yield* takeEvery(switchObjectOutput.match, switchObjectOutputSaga);
}
