import { call, cancelled, put, type SagaGenerator } from 'typed-redux-saga';
import { logger } from '@/core/logger';
import { isEmpty } from '@/core/records';
import { createResponseDiff, type RequestOptions } from '@/core/resource/actions';
import { warnAboutSchemaMismatches } from '@/vocabulary/check';
import type { Resource } from '../state/defineResource';
import { apiAction, fetchApiAction } from './apiCall';

/** Creates a saga that refreshes one record of a list, independently of the list's own requests. */
export function createRecordSaga({ diff, name, route, schema }: Resource) {
  return function* requestRecordSaga(request: RequestOptions): SagaGenerator<void> {
    const controller = new AbortController();
    try {
      const apiCall = apiAction.get(route, { ...request, signal: controller.signal });
      const { body } = yield* call(fetchApiAction, apiCall);
      if (isEmpty(body)) return;
      warnAboutSchemaMismatches(schema, name, body);
      yield* put(diff(createResponseDiff(name, body)));
    } catch (error) {
      logger.warn(error);
    } finally {
      if (yield* cancelled()) controller.abort();
    }
  };
}
