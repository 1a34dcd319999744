import { call, cancelled, put, type SagaGenerator } from 'typed-redux-saga';
import type { GenericSchema } from 'valibot';
import { logger } from '@/core/logger';
import { isEmpty } from '@/core/records';
import { createActions, createResponseDiff, type RequestOptions } from '@/core/resource/actions';
import { warnAboutSchemaMismatches } from '@/vocabulary/check';
import type { RouteName } from '../model/routes';
import { apiAction, fetchApiAction } from './apiCall';

interface RecordSagaOptions {
  readonly resourceName: string;
  readonly route: RouteName;
  readonly schema: GenericSchema;
}

/**
 * Makes the workflow that brings a single record of a list up to date. The list goes on as it is:
 * its own requests, and whether it is loading, have nothing to do with it.
 */
export function createRecordSaga({ resourceName, route, schema }: RecordSagaOptions) {
  const { diffAction } = createActions({ resourceName });
  return function* requestRecordSaga(request: RequestOptions): SagaGenerator<void> {
    const controller = new AbortController();
    try {
      const apiCall = apiAction.get(route, { ...request, signal: controller.signal });
      const { body } = yield* call(fetchApiAction, apiCall);
      if (isEmpty(body)) return;
      warnAboutSchemaMismatches(schema, resourceName, body);
      yield* put(diffAction(createResponseDiff(resourceName, body)));
    } catch (error) {
      logger.warn(error);
    } finally {
      if (yield* cancelled()) controller.abort();
    }
  };
}
