/*
 * Holds the selected server configuration and derives the service's URLs from it. The route table
 * depends on this selection and on the sign-in mode in the auth slice, so a change of either
 * yields new URLs for the selectors below.
 */
import { createSelector } from 'reselect';
import { defineAction } from '@/core/defineAction';
import { defineSlice } from '@/core/defineSlice';
import { type DataSlice, selectField, withData } from '@/core/sliceData';
import type { State } from '@/core/types';
import {
  DEFAULT_API_CONFIG,
  getRoutes,
  isValidSelectedConfig,
  type RouteName,
} from '../model/routes';
import { selectAuthKeycloak } from './auth';

export const changeApiSelectedConfig = defineAction(
  'api/CHANGE_API_SELECTED_CONFIG',
  (selectedConfig: string) => ({ selectedConfig }),
);

/** The selected server configuration. */
export const apiSlice = defineSlice<DataSlice<{ readonly selectedConfig: string }>>({
  name: 'api',
  initialState: { data: { selectedConfig: DEFAULT_API_CONFIG } },
  cache: { scope: 'device' },
  // An unknown name leaves the state as it is.
  handlers: (on) => [
    on(changeApiSelectedConfig, (api, { selectedConfig }) =>
      isValidSelectedConfig(selectedConfig) ? withData(api, { selectedConfig }) : api,
    ),
  ],
});

export const selectApiSelectedConfig = selectField(apiSlice, 'selectedConfig');
/**
 * The order of the inputs must match the parameters of getRoutes. The table is rebuilt only when
 * one of them changes.
 */
export const selectApiRoutes = createSelector(
  [selectApiSelectedConfig, selectAuthKeycloak],
  getRoutes,
);

/**
 * Gives an empty string for a route whose host is not configured.
 */
const createRouteSelector =
  (route: RouteName) =>
  (state: State): string =>
    selectApiRoutes(state)[route] ?? '';

/** The service's base URL, for the live channel. */
export const selectApiRouteSocket = createRouteSelector('socket');
export const selectApiRouteToken = createRouteSelector('token');
export const selectApiRouteRevoke = createRouteSelector('revoke');
