import { createModuleState } from '@/core/resource/createModuleState';
import type { State } from '@/core/types';
import type { EnrichedObject } from '../model/enrichedObject';
import { OBJECT_DETAILS_TABS, type ObjectDetailsTab } from '../model/objectDetailsTabs';
import { getObjectByObjectId } from '../model/objectGetters';
import { selectObjectsData } from './enrichedObjects';

/** What the objects tab shows: the search in its list, and what is open in the details of an object. */
export const OBJECTS_MODULE_RESOURCE_NAME = 'objectsModule';

export interface ObjectsModuleData {
  readonly searchTerm: string;
  /** An empty id stands for nothing chosen. */
  readonly selectedEventId: string;
  readonly selectedObjectId: string;
  readonly selectedOrderId: string;
  readonly selectedTabId: ObjectDetailsTab;
  readonly selectedTireId: string;
  readonly selectedTripId: string;
}

const slice = createModuleState<ObjectsModuleData>(OBJECTS_MODULE_RESOURCE_NAME, {
  searchTerm: '',
  selectedEventId: '',
  selectedObjectId: '',
  selectedOrderId: '',
  selectedTabId: OBJECT_DETAILS_TABS.DETAILS_TAB,
  selectedTireId: '',
  selectedTripId: '',
});

export const objectsModuleReducer = slice.reducer;

export const CHANGE_SELECTED_TAB_ID = slice.getType('selectedTabId');

export const changeObjectsModuleSearchTerm = slice.createChange('searchTerm');
export const changeObjectsModuleSelectedEventId = slice.createChange('selectedEventId');
export const changeObjectsModuleSelectedObjectId = slice.createChange('selectedObjectId');
export const changeObjectsModuleSelectedOrderId = slice.createChange('selectedOrderId');
export const changeObjectsModuleSelectedTabId = slice.createChange('selectedTabId');
export const changeObjectsModuleSelectedTireId = slice.createChange('selectedTireId');
export const changeObjectsModuleSelectedTripId = slice.createChange('selectedTripId');

export const resetObjectsModuleSelectedEventId = () => changeObjectsModuleSelectedEventId('');
export const resetObjectsModuleSelectedObjectId = () => changeObjectsModuleSelectedObjectId('');
export const resetObjectsModuleSelectedOrderId = () => changeObjectsModuleSelectedOrderId('');
export const resetObjectsModuleSelectedTireId = () => changeObjectsModuleSelectedTireId('');
export const resetObjectsModuleSelectedTripId = () => changeObjectsModuleSelectedTripId('');

export const selectObjectsModule = slice.select;
export const selectObjectsModuleSearchTerm = slice.createSelect('searchTerm');
export const selectObjectsModuleSelectedEventId = slice.createSelect('selectedEventId');
export const selectObjectsModuleSelectedObjectId = slice.createSelect('selectedObjectId');
export const selectObjectsModuleSelectedOrderId = slice.createSelect('selectedOrderId');
export const selectObjectsModuleSelectedTabId = slice.createSelect('selectedTabId');
export const selectObjectsModuleSelectedTireId = slice.createSelect('selectedTireId');
export const selectObjectsModuleSelectedTripId = slice.createSelect('selectedTripId');

export const selectObjectsModuleSelectedObject = (state: State): EnrichedObject | undefined =>
  getObjectByObjectId(selectObjectsData(state), selectObjectsModuleSelectedObjectId(state));
