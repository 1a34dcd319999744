import { selectHasAreasControlFlag } from '@/account/state/permissions';
import { isValidString } from '@/core/strings';
import type { State } from '@/core/types';
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import type { Area } from '@/vocabulary/areas';
import { areaPropType } from '@/vocabulary/areas';

/** The account's geofences. Crossing one raises an event. */
export const areasResource = defineResource({
  name: 'areas',
  key: 'areaId',
  schema: areaPropType,
  route: ROUTES.AREAS,
  permission: selectHasAreasControlFlag,
});

const { selectData: selectAreasData } = areasResource;

export const createSelectAreaByAreaId =
  (areaId: string | null | undefined) =>
  (state: State): Area | undefined =>
    isValidString(areaId) ? selectAreasData(state)[areaId] : undefined;
