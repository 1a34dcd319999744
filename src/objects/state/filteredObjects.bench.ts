import { CONTROL_FLAGS_RESOURCE_NAME, handleControlFlags } from '@/account/state/controlFlags';
import { handleSettings, SETTINGS_RESOURCE_NAME } from '@/account/state/settings';
import type { BenchmarkFile } from '@/core/benchmark';
import { createActions } from '@/core/resource/actions';
import type { AnyAction, State } from '@/core/types';
import { selectMapModuleObjectsMarkers } from '@/map/state/mapObjects';
import type { VehicleObject } from '@/vocabulary/vehicleObject';
import { OBJECT_SMART_FILTER_TYPES } from '../model/filterChoices';
import { selectObjectsModuleListSorted } from './filteredObjects';
import { objectSmartFilterSlice } from './objectSmartFilter';
import { handleObjects, OBJECTS_RESOURCE_NAME } from './objects';
import { changeObjectsModuleSearchTerm, objectsModuleSlice } from './objectsModule';

const CHANGED_VEHICLES = 100;
const TYPED = 'transporter kiel 1';

const receive = (resourceName: string, body: unknown): AnyAction =>
  createActions({ resourceName }).receiveAction(body);
const { patchAction } = createActions({ resourceName: OBJECTS_RESOURCE_NAME });

const { objects: choices, ...others } = objectSmartFilterSlice.initialState.data;
const filters = {
  [OBJECT_SMART_FILTER_TYPES.VEHICLE_STATUS_DRIVING]: true,
  [OBJECT_SMART_FILTER_TYPES.VEHICLE_STATUS_STANDSTILL_IGN_OFF]: true,
};
const INITIAL: State = {
  navigation: { data: { moduleName: 'objects' } },
  [objectSmartFilterSlice.name]: {
    ...objectSmartFilterSlice.initialState,
    data: { ...others, objects: { ...choices, filters } },
  },
  [CONTROL_FLAGS_RESOURCE_NAME]: handleControlFlags(
    undefined,
    receive(CONTROL_FLAGS_RESOURCE_NAME, { controlFlags: ['assets', 'currentPosition'] }),
  ),
  [SETTINGS_RESOURCE_NAME]: handleSettings(
    undefined,
    receive(SETTINGS_RESOURCE_NAME, [{ name: 'Hide.Speed', values: ['0'] }]),
  ),
};

const measureFilteredObjects: BenchmarkFile = async ({ response, compare }) => {
  const vehicles: readonly VehicleObject[] = JSON.parse(response);
  let state = INITIAL;
  const change = (action: AnyAction) => {
    const slice = handleObjects(state[OBJECTS_RESOURCE_NAME] as never, action);
    state = { ...state, [OBJECTS_RESOURCE_NAME]: slice };
  };

  let speed = 20;
  const createPatch = () => {
    speed += 1;
    const changed = vehicles.filter(
      (_, index) => index % (vehicles.length / CHANGED_VEHICLES) === 0,
    );
    const patches = changed.map(({ objectId }) => [
      objectId,
      { speed, ignitionOn: speed % 2 === 0 },
    ]);
    return patchAction({ [OBJECTS_RESOURCE_NAME]: Object.fromEntries(patches) });
  };

  let length = 0;
  const type = (): AnyAction => {
    length = (length % TYPED.length) + 1;
    return changeObjectsModuleSearchTerm(TYPED.slice(0, length));
  };

  return [
    await compare(
      'Response received until the list is filtered and sorted',
      1,
      (action: AnyAction) => {
        change(action);
        return selectObjectsModuleListSorted(state);
      },
      () => receive(OBJECTS_RESOURCE_NAME, JSON.parse(response)),
    ),
    await compare(
      `Live change of ${CHANGED_VEHICLES} vehicles until list and markers are ready`,
      0.1,
      (action: AnyAction) => {
        change(action);
        return [selectObjectsModuleListSorted(state), selectMapModuleObjectsMarkers(state)];
      },
      createPatch,
    ),
    await compare(
      'A letter typed into the search field until the list is ready',
      0.1,
      (action: AnyAction) => {
        const slice = objectsModuleSlice.reducer(objectsModuleSlice.select(state), action);
        state = { ...state, [objectsModuleSlice.name]: slice };
        return selectObjectsModuleListSorted(state);
      },
      type,
    ),
  ];
};

export default measureFilteredObjects;
