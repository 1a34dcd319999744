import { call, cancelled, put, type SagaGenerator, select, takeEvery } from 'typed-redux-saga';
import type { GenericSchema } from 'valibot';
import { logger } from '@/core/logger';
import { createActions, createActionTypes, type RequestOptions } from '@/core/resource/actions';
import type { Records } from '@/core/resource/resourceState';
import { createSelectors } from '@/core/resource/selectors';
import { isValidString } from '@/core/strings';
import { type ApiCall, apiAction, fetchApiAction } from '@/server/effects/apiCall';
import { NotFoundError, SessionEndedError } from '@/server/model/errors';
import type { RouteName } from '@/server/model/routes';
import { warnAboutSchemaMismatches } from '@/vocabulary/check';

export interface ObjectSagasOptions {
  readonly resourceName: string;
  readonly route: RouteName;
  readonly schema: GenericSchema;
  /** Where the service tells it of one object. */
  readonly getRequest: (objectId: string) => RequestOptions;
}

/** That the service has nothing is an answer, too. */
function* fetchAnswerSaga(apiCall: ApiCall): SagaGenerator<unknown> {
  try {
    return (yield* call(fetchApiAction, apiCall)).body;
  } catch (error) {
    if (error instanceof NotFoundError) return undefined;
    throw error;
  }
}

/** The workflows behind `createObjectResource`; requests for different objects go side by side. */
export function createObjectSagas<Answer>({
  resourceName,
  route,
  schema,
  getRequest,
}: ObjectSagasOptions) {
  const { errorAction, receiveAction } = createActions({ resourceName });
  const { actionTypeRequest } = createActionTypes({ resourceName });
  const { selectorForResourceData } = createSelectors<Records<Answer | null>>({ resourceName });

  let questionCount = 0;
  /** Which question the answer in the store belongs to, by object. */
  const answered = new Map<string, number>();

  /** Asks the service and gives what is known then; nothing when it does not answer. */
  function* readSaga(objectId: string): SagaGenerator<Answer | undefined> {
    questionCount += 1;
    const question = questionCount;
    const controller = new AbortController();
    try {
      if (!isValidString(objectId)) throw new Error(`${resourceName}: No valid objectId passed`);
      const request = { ...getRequest(objectId), signal: controller.signal };
      const body = yield* fetchAnswerSaga(apiAction.get(route, request));
      // What was long on its way says how things were before a newer answer.
      if (question > (answered.get(objectId) ?? 0)) {
        answered.set(objectId, question);
        if (body) warnAboutSchemaMismatches(schema, resourceName, body);
        yield* put({ ...receiveAction(body), objectId });
      }
      return (yield* select(selectorForResourceData))[objectId] ?? undefined;
    } catch (error) {
      logger.warn(error);
      if (!(error instanceof SessionEndedError)) yield* put({ ...errorAction(), objectId });
      return undefined;
    } finally {
      if (yield* cancelled()) controller.abort();
    }
  }

  function* objectResourceSaga() {
    yield* takeEvery(actionTypeRequest, ({ objectId }: { type: string; objectId: string }) =>
      readSaga(objectId),
    );
  }

  return { objectResourceSaga, readSaga };
}
