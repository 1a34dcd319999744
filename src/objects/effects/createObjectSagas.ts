import { put, type SagaGenerator, takeEvery } from 'typed-redux-saga';
import type { GenericSchema } from 'valibot';
import { createActions, createActionTypes, type RequestOptions } from '@/core/resource/actions';
import { isValidString } from '@/core/strings';
import { createSagas } from '@/server/effects/createSagas';
import type { RouteName } from '@/server/model/routes';

export interface ObjectSagasOptions {
  readonly resourceName: string;
  readonly route: RouteName;
  readonly schema: GenericSchema;
  /** Where the service tells it of one object. */
  readonly getRequest: (objectId: string) => RequestOptions;
}

/** The workflows behind `createObjectResource`; requests for different objects go side by side. */
export function createObjectSagas<Answer>({
  resourceName,
  route,
  schema,
  getRequest,
}: ObjectSagasOptions) {
  const { requestSaga } = createSagas({ resourceName, route, schema });
  const { errorAction } = createActions({ resourceName });
  const { actionTypeRequest } = createActionTypes({ resourceName });

  /** Asks the service and gives its answer; nothing when there is none. */
  function* readSaga(objectId: string): SagaGenerator<Answer | undefined> {
    if (!isValidString(objectId)) {
      yield* put(errorAction());
      return undefined;
    }
    const outcome = yield* requestSaga({ ...getRequest(objectId), question: objectId });
    return 'body' in outcome ? (outcome.body as Answer | undefined) : undefined;
  }

  function* objectResourceSaga() {
    yield* takeEvery(actionTypeRequest, ({ objectId }: { type: string; objectId: string }) =>
      readSaga(objectId),
    );
  }

  return { objectResourceSaga, readSaga };
}
