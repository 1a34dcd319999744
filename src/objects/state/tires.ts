import { createSelector } from 'reselect';
import type { Records } from '@/core/resource/resourceState';
import type { State } from '@/core/types';
import type { TpmsTire } from '@/vocabulary/tires';
import { getTireAxle } from '../model/tires';
import { createObjectResource } from './createObjectResource';

/** The tyres of objects, with the latest readings of their sensors. */
export const TIRES_RESOURCE_NAME = 'tires';

const resource = createObjectResource<readonly TpmsTire[]>(TIRES_RESOURCE_NAME);

export const {
  createSelect: createSelectTiresByObjectId,
  reducer: tiresReducer,
  request: requestTiresByObjectId,
} = resource;

/** All tyres by their own id. */
export const selectTiresData = createSelector(
  [resource.selectAnswers],
  (answers): Records<TpmsTire> =>
    Object.fromEntries(
      Object.values(answers).flatMap((tires) =>
        (tires ?? []).map((tire) => [tire.tireId ?? '', tire]),
      ),
    ),
);

export const createSelectTireByTireId =
  (tireId: string) =>
  (state: State): TpmsTire | undefined =>
    selectTiresData(state)[tireId];

/** An object's tyres by the number of their axle. */
export const createSelectTiresByAxlesByObjectId = (objectId: string) =>
  createSelector([createSelectTiresByObjectId(objectId)], (tires = []) => {
    const axles: Record<number, TpmsTire[]> = {};
    for (const tire of tires) {
      const axle = getTireAxle(tire);
      axles[axle] = [...(axles[axle] ?? []), tire];
    }
    return axles;
  });
