import { put, select, takeLatest } from 'typed-redux-saga';
import type { AnyAction } from '@/core/types';
import {
  CHANGE_API_SELECTED_CONFIG,
  CHANGE_API_SELECTED_CONFIG_SAGA,
  CONFIGURE_API,
  CONFIGURE_API_SAGA,
} from '../state/api';
import { selectAuthKeycloak } from '../state/auth';

/** The route table depends on the sign-in mode, which another slice keeps. */
const createAddKeycloakSaga = (type: string) =>
  function* addKeycloakToActionSaga(action: AnyAction) {
    const keycloak = yield* select(selectAuthKeycloak);
    yield* put({ ...action, keycloak, type });
  };

export const configureApiSaga = createAddKeycloakSaga(CONFIGURE_API);
export const changeApiSelectedConfigSaga = createAddKeycloakSaga(CHANGE_API_SELECTED_CONFIG);

export function* apiSaga() {
  yield* takeLatest(CHANGE_API_SELECTED_CONFIG_SAGA, changeApiSelectedConfigSaga);
  yield* takeLatest(CONFIGURE_API_SAGA, configureApiSaga);
}
