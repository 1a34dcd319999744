import { put, select, takeLatest } from 'typed-redux-saga';
import {
  apiConfigured,
  apiSelectedConfigChanged,
  changeApiSelectedConfig,
  configureApi,
} from '../state/api';
import { selectAuthKeycloak } from '../state/auth';

export function* apiSaga() {
  yield* takeLatest(changeApiSelectedConfig.match, function* ({ selectedConfig }) {
    yield* put(apiSelectedConfigChanged(selectedConfig, yield* select(selectAuthKeycloak)));
  });
  yield* takeLatest(configureApi.match, function* () {
    yield* put(apiConfigured(yield* select(selectAuthKeycloak)));
  });
}
