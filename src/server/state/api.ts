import {
  filterActionsForReducerByStartsWith,
  isValidAction,
  type SliceReducer,
} from '@/core/reducers';
import {
  createSelectorForResource,
  createSelectorForResourceData,
} from '@/core/resource/selectors';
import type { State } from '@/core/types';
import {
  DEFAULT_API_CONFIG,
  getRoutes,
  isValidSelectedConfig,
  type RouteName,
  type RouteTable,
} from '../model/routes';

/** Which server configuration is selected, and the route table built for it. */
export const API_RESOURCE_NAME = 'api';

export interface ApiSlice {
  readonly data: { readonly routes: RouteTable; readonly selectedConfig: string };
  readonly lastModified: number | null;
}

export const INITIAL_STATE: ApiSlice = {
  data: { routes: getRoutes(), selectedConfig: DEFAULT_API_CONFIG },
  lastModified: null,
};

export const CONFIGURE_API_SAGA = 'api/CONFIGURE_API_SAGA';
export const CONFIGURE_API = 'api/CONFIGURE_API';
export const CHANGE_API_SELECTED_CONFIG_SAGA = 'api/CHANGE_API_SELECTED_CONFIG_SAGA';
export const CHANGE_API_SELECTED_CONFIG = 'api/CHANGE_API_SELECTED_CONFIG';

export const configureApi = () => ({ type: CONFIGURE_API_SAGA });
export const changeApiSelectedConfig = (selectedConfig: string) => ({
  type: CHANGE_API_SELECTED_CONFIG_SAGA,
  selectedConfig,
  lastModified: Date.now(),
});

export const handleApi: SliceReducer<ApiSlice> = (state = INITIAL_STATE, action) => {
  if (!isValidAction(action)) return state;
  const keycloak = action.keycloak as boolean | undefined;
  if (action.type === CONFIGURE_API) {
    const routes = getRoutes(state.data.selectedConfig, keycloak);
    return { ...state, data: { ...state.data, routes } };
  }
  const { selectedConfig } = action;
  if (action.type === CHANGE_API_SELECTED_CONFIG && isValidSelectedConfig(selectedConfig)) {
    return {
      ...state,
      data: { ...state.data, routes: getRoutes(selectedConfig, keycloak), selectedConfig },
      lastModified: action.lastModified as number,
    };
  }
  return state;
};

export const apiReducer = {
  [API_RESOURCE_NAME]: filterActionsForReducerByStartsWith(handleApi, API_RESOURCE_NAME),
};

export const selectApi = createSelectorForResource(API_RESOURCE_NAME, INITIAL_STATE);
export const selectApiRoutes = createSelectorForResourceData(
  API_RESOURCE_NAME,
  INITIAL_STATE,
  'routes',
);
export const selectApiSelectedConfig = createSelectorForResourceData(
  API_RESOURCE_NAME,
  INITIAL_STATE,
  'selectedConfig',
);

const createRouteSelector =
  (route: RouteName) =>
  (state: State): string =>
    selectApiRoutes(state)[route] ?? '';

/** The service's base address, for the live data channel. */
export const selectApiRouteSocket = createRouteSelector('socket');
export const selectApiRouteToken = createRouteSelector('token');
export const selectApiRouteRevoke = createRouteSelector('revoke');
