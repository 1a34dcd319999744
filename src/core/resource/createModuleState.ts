import { filterActionsForReducerByStartsWith, type SliceReducer } from '../reducers';
import type { AnyAction, State } from '../types';
import { INITIAL_STATE, type ResourceState } from './resourceState';
import { createSelectorForResource, createSelectorForResourceData } from './selectors';

/** The slice in which a module remembers what its screens show, with one action for each field. */
export function createModuleState<Data extends object>(
  resourceName: string,
  initialData: Data,
  /** What the actions are called that turn something on or off. */
  switchVerb: 'CHANGE' | 'TOGGLE' = 'TOGGLE',
) {
  type Key = Extract<keyof Data, string>;
  const initialState: ResourceState<Data> = { ...INITIAL_STATE, data: initialData };

  /** "selectedTabId" is changed by "objectsModule/CHANGE_SELECTED_TAB_ID". */
  const getType = (key: Key): string => {
    const verb = typeof initialData[key] === 'boolean' ? switchVerb : 'CHANGE';
    const constant = key.replace(/[A-Z]/g, (letter) => `_${letter}`).toUpperCase();
    return `${resourceName}/${verb}_${constant}`;
  };
  const keys = new Map((Object.keys(initialData) as Key[]).map((key) => [getType(key), key]));

  const reduce: SliceReducer<ResourceState<Data>> = (state = initialState, action) => {
    const key = keys.get(action.type);
    if (!key) return state;
    const isFlipped = typeof initialData[key] === 'boolean' && typeof action[key] !== 'boolean';
    return {
      ...state,
      data: { ...state.data, [key]: isFlipped ? !state.data[key] : action[key] },
      isInitialState: false,
      lastModified: action.lastModified as number,
    };
  };

  const createAction = (key: Key, value: unknown): AnyAction => ({
    type: getType(key),
    [key]: value,
    lastModified: Date.now(),
  });

  return {
    reducer: { [resourceName]: filterActionsForReducerByStartsWith(reduce, resourceName) },
    getType,
    createChange:
      <Name extends Key>(key: Name) =>
      (value: Data[Name]) =>
        createAction(key, value),
    /** Without a value, what is on turns off, and the other way round. */
    createToggle: (key: Key) => (value?: boolean) => createAction(key, value),
    select: createSelectorForResource(resourceName, initialState),
    createSelect: <Name extends Key>(key: Name): ((state: State) => Data[Name]) =>
      createSelectorForResourceData<ResourceState<Data>, Name>(resourceName, initialState, key),
  };
}
