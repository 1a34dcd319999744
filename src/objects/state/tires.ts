import { createSelector } from 'reselect';
import type { Records } from '@/core/resource/resourceState';
import type { State } from '@/core/types';
import { ROUTES } from '@/server/model/routes';
import { createObjectResource } from '@/server/state/createObjectResource';
import type { TpmsTire } from '@/vocabulary/tires';
import { tpmsTirePropType } from '@/vocabulary/tires';
import { getTireAxle } from '../model/tires';

/** An object's tyres, with their latest sensor readings. */
export const tiresResource = createObjectResource({
  name: 'tires',
  shape: 'list',
  schema: tpmsTirePropType,
  route: ROUTES.TIRES,
  getRequest: (objectId) => ({ query: { objectId, limit: 1000 } }),
  cache: true,
});

export const { request: requestTiresByObjectId, createSelect: createSelectTiresByObjectId } =
  tiresResource;

/** All tyres by tyre id. */
export const selectTiresData = createSelector(
  [tiresResource.selectData],
  (tiresByObjectId): Records<TpmsTire> =>
    Object.fromEntries(
      Object.values(tiresByObjectId).flatMap((tires) =>
        (tires ?? []).map((tire) => [tire.tireId ?? '', tire]),
      ),
    ),
);

export const createSelectTireByTireId =
  (tireId: string) =>
  (state: State): TpmsTire | undefined =>
    selectTiresData(state)[tireId];

/** An object's tyres by axle number. */
export const createSelectTiresByAxlesByObjectId = (objectId: string) =>
  createSelector([createSelectTiresByObjectId(objectId)], (tires = []) => {
    const axles: Record<number, TpmsTire[]> = {};
    for (const tire of tires) {
      const axle = getTireAxle(tire);
      axles[axle] = [...(axles[axle] ?? []), tire];
    }
    return axles;
  });
