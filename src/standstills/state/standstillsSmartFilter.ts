import type { Period } from '@/intl/model/periods';
import { createModuleFilter } from '@/navigation/state/createModuleFilter';

/** The service filters by one object or one group, so the two lists hold one id at most. */
interface StandstillsFilter {
  readonly objectGroupsSearchTerm: string;
  readonly objectsSearchTerm: string;
  readonly searchTerm: string;
  /** `null` means the last seven days, computed when used. */
  readonly selectedInterval: Period | null;
  readonly selectedObjectGroupIds: readonly string[];
  readonly selectedObjectIds: readonly string[];
}

const NO_SELECTION = { selectedObjectGroupIds: [], selectedObjectIds: [] };

const filter = createModuleFilter<StandstillsFilter>({
  name: 'standstillsSmartFilter',
  moduleNames: ['addresses', 'map'],
  initialChoices: {
    ...NO_SELECTION,
    objectGroupsSearchTerm: '',
    objectsSearchTerm: '',
    searchTerm: '',
    selectedInterval: null,
  },
});

/** Replaces the selection, or clears it if `id` was the one selected. */
const createPick = (field: keyof typeof NO_SELECTION, type: string) =>
  filter.createAction(
    type,
    (id: string) => ({ id }),
    (choices, { id }) => ({ ...NO_SELECTION, [field]: choices[field].includes(id) ? [] : [id] }),
  );

export const standstillsSmartFilterSlice = filter.slice;

export const changeObjectGroupsSearchTerm = filter.createChange('objectGroupsSearchTerm');
export const changeObjectsSearchTerm = filter.createChange('objectsSearchTerm');
export const changeSearchTerm = filter.createChange('searchTerm');
export const changeSelectedInterval = filter.createIntervalChange();
export const changeSelectedObjectGroupIds = createPick(
  'selectedObjectGroupIds',
  'CHANGE_SELECTED_OBJECT_GROUP_IDS',
);
export const changeSelectedObjectIds = createPick(
  'selectedObjectIds',
  'CHANGE_SELECTED_OBJECT_IDS',
);
export const resetStandstillsSmartFilter = filter.createReset();

export const selectObjectGroupsSearchTerm = filter.createSelect('objectGroupsSearchTerm');
export const selectObjectsSearchTerm = filter.createSelect('objectsSearchTerm');
export const selectSearchTerm = filter.createSelect('searchTerm');
export const selectSelectedInterval = filter.selectInterval;
export const selectSelectedObjectGroupIds = filter.createSelect('selectedObjectGroupIds');
export const selectSelectedObjectIds = filter.createSelect('selectedObjectIds');

export const selectStandstillsSmartFilterIsInitial = filter.createSelectIsInitial({
  ignore: ['objectGroupsSearchTerm', 'objectsSearchTerm', 'searchTerm'],
});
