import { createSelector } from 'reselect';
import { createActions } from '@/core/resource/actions';
import { createReducer } from '@/core/resource/createReducer';
import type { Records } from '@/core/resource/resourceState';
import { createSelectors } from '@/core/resource/selectors';
import type { State } from '@/core/types';
import type { VehicleTpmsIssues } from '@/vocabulary/tires';
import { getActiveCouplingObjectId } from '../model/couplings';
import { compareIssues, getIssues, getTopSeverity, type TireSeverity } from '../model/tireIssues';
import { selectActiveCouplingsByObjectId } from './activeCouplings';

/** What is wrong with the tyres of each object. */
export const OBJECT_TIRE_ISSUES_RESOURCE_NAME = 'objectTireIssues';
export const OBJECT_TIRE_ISSUES_RESOURCE_KEY = 'objectId';

export const OBJECT_TIRE_ISSUES_FETCH_REQUEST_BY_OBJECT_ID =
  'objectTireIssues/OBJECT_TIRE_ISSUES_FETCH_REQUEST_BY_OBJECT_ID';

export const { requestAction: requestObjectTireIssues, refreshAction: refreshObjectTireIssues } =
  createActions({ resourceName: OBJECT_TIRE_ISSUES_RESOURCE_NAME });
export const requestObjectTireIssuesByObjectId = (objectId: string) => ({
  type: OBJECT_TIRE_ISSUES_FETCH_REQUEST_BY_OBJECT_ID,
  objectId,
});

export const handleObjectTireIssues = createReducer<Records<VehicleTpmsIssues>>({
  resourceName: OBJECT_TIRE_ISSUES_RESOURCE_NAME,
  resourceKey: OBJECT_TIRE_ISSUES_RESOURCE_KEY,
});
export const objectTireIssuesReducer = {
  [OBJECT_TIRE_ISSUES_RESOURCE_NAME]: handleObjectTireIssues,
};

export const { selectorForResourceData: selectObjectTireIssuesData } = createSelectors<
  Records<VehicleTpmsIssues>
>({ resourceName: OBJECT_TIRE_ISSUES_RESOURCE_NAME });

const createSelectOfObject =
  (objectId: string) =>
  (state: State): VehicleTpmsIssues | undefined =>
    selectObjectTireIssuesData(state)[objectId];

/** In the order of the tyres. */
export const createSelectIssuesByObjectId = (objectId: string) =>
  createSelector([createSelectOfObject(objectId)], (record) =>
    [...getIssues(record)].sort(compareIssues),
  );

export const createSelectTopSeverityByObjectId =
  (objectId: string) =>
  (state: State): TireSeverity =>
    getTopSeverity(createSelectOfObject(objectId)(state));

/** How many issues the object has, together with what it is coupled with. */
export const createSelectObjectTireIssueCountByObjectId =
  (objectId: string) =>
  (state: State): number => {
    const partners = selectActiveCouplingsByObjectId(state)[objectId] ?? [];
    const objectIds = new Set([objectId, ...partners.map(getActiveCouplingObjectId)]);
    return [...objectIds].reduce(
      (count, id) => count + getIssues(selectObjectTireIssuesData(state)[id]).length,
      0,
    );
  };
