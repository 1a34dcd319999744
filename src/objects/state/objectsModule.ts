import { createModuleState } from '@/core/createModuleState';
import { OBJECT_DETAILS_TABS, type ObjectDetailsTab } from '../model/objectDetailsTabs';

export interface ObjectsModuleData {
  readonly searchTerm: string;
  /** An empty id means that nothing is selected. */
  readonly selectedEventId: string;
  readonly selectedObjectId: string;
  readonly selectedOrderId: string;
  readonly selectedTabId: ObjectDetailsTab;
  readonly selectedTireId: string;
  readonly selectedTripId: string;
}

/** The objects tab's search term and what is open in an object's details. */
const objectsModule = createModuleState<ObjectsModuleData>({
  name: 'objectsModule',
  initialData: {
    searchTerm: '',
    selectedEventId: '',
    selectedObjectId: '',
    selectedOrderId: '',
    selectedTabId: OBJECT_DETAILS_TABS.DETAILS_TAB,
    selectedTireId: '',
    selectedTripId: '',
  },
  cache: { scope: 'user' },
});

export const objectsModuleSlice = objectsModule.slice;

export const changeObjectsModuleSearchTerm = objectsModule.createChange('searchTerm');
export const changeObjectsModuleSelectedEventId = objectsModule.createChange('selectedEventId');
export const changeObjectsModuleSelectedObjectId = objectsModule.createChange('selectedObjectId');
export const changeObjectsModuleSelectedOrderId = objectsModule.createChange('selectedOrderId');
export const changeObjectsModuleSelectedTabId = objectsModule.createChange('selectedTabId');
export const changeObjectsModuleSelectedTireId = objectsModule.createChange('selectedTireId');
export const changeObjectsModuleSelectedTripId = objectsModule.createChange('selectedTripId');

export const resetObjectsModuleSelectedEventId = () => changeObjectsModuleSelectedEventId('');
export const resetObjectsModuleSelectedObjectId = () => changeObjectsModuleSelectedObjectId('');
export const resetObjectsModuleSelectedOrderId = () => changeObjectsModuleSelectedOrderId('');
export const resetObjectsModuleSelectedTripId = () => changeObjectsModuleSelectedTripId('');

export const selectObjectsModuleSearchTerm = objectsModule.createSelect('searchTerm');
export const selectObjectsModuleSelectedEventId = objectsModule.createSelect('selectedEventId');
export const selectObjectsModuleSelectedObjectId = objectsModule.createSelect('selectedObjectId');
export const selectObjectsModuleSelectedOrderId = objectsModule.createSelect('selectedOrderId');
export const selectObjectsModuleSelectedTabId = objectsModule.createSelect('selectedTabId');
export const selectObjectsModuleSelectedTireId = objectsModule.createSelect('selectedTireId');
export const selectObjectsModuleSelectedTripId = objectsModule.createSelect('selectedTripId');
