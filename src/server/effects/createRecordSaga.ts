import { put, type SagaGenerator } from 'typed-redux-saga';
import { logger } from '@/core/logger';
import { isEmpty } from '@/core/records';
import type { RequestOptions } from '@/core/resource/actions';
import { warnAboutSchemaMismatches } from '@/vocabulary/check';
import type { Resource } from '../state/defineResource';
import { createSagas } from './createSagas';

/** Creates a saga that refreshes one record of a list, independently of the list's own requests. */
export function createRecordSaga(resource: Resource) {
  const { diff, name, schema } = resource;
  const { fetchRecord } = createSagas(resource);
  return function* requestRecordSaga(request: RequestOptions): SagaGenerator<void> {
    try {
      const body = yield* fetchRecord(request);
      if (isEmpty(body)) return;
      warnAboutSchemaMismatches(schema, name, body);
      yield* put(diff(body));
    } catch (error) {
      logger.warn(error);
    }
  };
}
