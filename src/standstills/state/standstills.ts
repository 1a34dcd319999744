import { selectHasStandstillsControlFlag } from '@/account/state/permissions';
import type { State } from '@/core/types';
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { standstillPropType } from '@/vocabulary/standstills';

/** The response to one request from `createSelectStandstillsRequest`. */
export const standstillsResource = defineResource({
  name: 'standstills',
  key: 'standstillId',
  schema: standstillPropType,
  route: ROUTES.STANDSTILLS,
  parameterized: true,
  unconditional: true,
  permission: selectHasStandstillsControlFlag,
});

export const createSelectStandstillByStandstillId = (standstillId: string) => (state: State) =>
  standstillsResource.selectData(state)[standstillId];
