import { defineAction } from '@/core/defineAction';
import { defineSlice } from '@/core/defineSlice';
import { type DataSlice, selectField, withData } from '@/core/sliceData';
import type { State } from '@/core/types';
import {
  DEFAULT_API_CONFIG,
  getRoutes,
  isValidSelectedConfig,
  type RouteName,
  type RouteTable,
} from '../model/routes';

interface ApiData {
  readonly routes: RouteTable;
  readonly selectedConfig: string;
}

export const configureApi = defineAction('api/CONFIGURE_API_SAGA');
export const changeApiSelectedConfig = defineAction(
  'api/CHANGE_API_SELECTED_CONFIG_SAGA',
  (selectedConfig: string) => ({ selectedConfig }),
);

// The routes depend on the sign-in mode, which `apiSaga` reads from the auth slice.
export const apiConfigured = defineAction('api/CONFIGURE_API', (keycloak: boolean) => ({
  keycloak,
}));
export const apiSelectedConfigChanged = defineAction(
  'api/CHANGE_API_SELECTED_CONFIG',
  (selectedConfig: string, keycloak: boolean) => ({ keycloak, selectedConfig }),
);

/** The selected server configuration and its route table. */
export const apiSlice = defineSlice<DataSlice<ApiData>>({
  name: 'api',
  initialState: { data: { routes: getRoutes(), selectedConfig: DEFAULT_API_CONFIG } },
  cache: { scope: 'device' },
  handlers: (on) => [
    on(apiConfigured, (api, { keycloak }) =>
      withData(api, { routes: getRoutes(api.data.selectedConfig, keycloak) }),
    ),
    on(apiSelectedConfigChanged, (api, { keycloak, selectedConfig }) =>
      isValidSelectedConfig(selectedConfig)
        ? withData(api, { routes: getRoutes(selectedConfig, keycloak), selectedConfig })
        : api,
    ),
  ],
});

export const selectApiRoutes = selectField(apiSlice, 'routes');
export const selectApiSelectedConfig = selectField(apiSlice, 'selectedConfig');

const createRouteSelector =
  (route: RouteName) =>
  (state: State): string =>
    selectApiRoutes(state)[route] ?? '';

/** The service's base URL, for the live channel. */
export const selectApiRouteSocket = createRouteSelector('socket');
export const selectApiRouteToken = createRouteSelector('token');
export const selectApiRouteRevoke = createRouteSelector('revoke');
