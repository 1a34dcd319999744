import { createSelector } from 'reselect';
import { defineAction } from '@/core/defineAction';
import type { State } from '@/core/types';
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import type { VehicleTpmsIssues } from '@/vocabulary/tires';
import { vehicleTpmsIssuesPropType } from '@/vocabulary/tires';
import { compareIssues, getIssues, getTopSeverity, type TireSeverity } from '../model/tireIssues';

/** Each object's tyre issues. */
export const objectTireIssuesResource = defineResource({
  name: 'objectTireIssues',
  key: 'objectId',
  schema: vehicleTpmsIssuesPropType,
  route: ROUTES.OBJECT_TIRE_ISSUES,
  cache: true,
  refreshOnResume: true,
});

export const { request: requestObjectTireIssues, selectData: selectObjectTireIssuesData } =
  objectTireIssuesResource;

export const requestObjectTireIssuesByObjectId = defineAction(
  'objectTireIssues/OBJECT_TIRE_ISSUES_FETCH_REQUEST_BY_OBJECT_ID',
  (objectId: string) => ({ objectId }),
);

const createSelectOfObject =
  (objectId: string) =>
  (state: State): VehicleTpmsIssues | undefined =>
    selectObjectTireIssuesData(state)[objectId];

/** Sorted by tyre position. */
export const createSelectIssuesByObjectId = (objectId: string) =>
  createSelector([createSelectOfObject(objectId)], (record) =>
    [...getIssues(record)].sort(compareIssues),
  );

export const createSelectTopSeverityByObjectId =
  (objectId: string) =>
  (state: State): TireSeverity =>
    getTopSeverity(createSelectOfObject(objectId)(state));
