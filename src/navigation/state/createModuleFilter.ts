import { createSelector } from 'reselect';
import { filterActionsForReducerByStartsWith, type SliceReducer } from '@/core/reducers';
import type { Records } from '@/core/resource/resourceState';
import { createSelectorForResource } from '@/core/resource/selectors';
import type { AnyAction, State } from '@/core/types';
import type { ModuleName } from '../model/names';
import { selectNavigationModuleName } from './navigation';

export interface ModuleFilterState<Choices> {
  /** By module. */
  readonly data: Records<Choices>;
  readonly isInitialState: boolean;
  readonly lastModified: number | null;
}

/** What an action changes, if anything; of the field that is named it changes the whole value. */
type Change<Choices> =
  | Extract<keyof Choices, string>
  | ((choices: Choices, action: AnyAction) => Partial<Choices> | undefined);

interface ModuleFilterOptions<Choices> {
  readonly resourceName: string;
  /** Where there is something to filter. An action that names no module means the first. */
  readonly moduleNames: readonly [ModuleName, ...ModuleName[]];
  readonly initialChoices: Choices;
  /** By action type. */
  readonly changes: Readonly<Record<string, Change<Choices>>>;
}

/**
 * The slice of a filter that is offered in several modules and remembers what the user has chosen in
 * each; its selectors read the choices for the module that is open.
 */
export function createModuleFilter<Choices extends object>({
  resourceName,
  moduleNames,
  initialChoices,
  changes,
}: ModuleFilterOptions<Choices>) {
  const initialState: ModuleFilterState<Choices> = {
    data: Object.fromEntries(moduleNames.map((moduleName) => [moduleName, initialChoices])),
    isInitialState: true,
    lastModified: null,
  };

  const getChange = (choices: Choices, action: AnyAction): Partial<Choices> | undefined => {
    const change = changes[action.type];
    return typeof change === 'string'
      ? ({ [change]: action[change] } as Partial<Choices>)
      : change?.(choices, action);
  };

  const reduce: SliceReducer<ModuleFilterState<Choices>> = (state = initialState, action) => {
    const moduleName = (action.moduleName as string | undefined) ?? moduleNames[0];
    const choices = state.data[moduleName];
    const change = choices && getChange({ ...initialChoices, ...choices }, action);
    if (!change) return state;
    return {
      data: { ...state.data, [moduleName]: { ...choices, ...change } },
      isInitialState: false,
      lastModified: action.lastModified as number,
    };
  };

  const select = createSelectorForResource(resourceName, initialState);
  /** What an older app has saved may not hold all of them. */
  const selectChoices = createSelector(
    [(state: State) => select(state).data[selectNavigationModuleName(state)]],
    (choices): Choices => ({ ...initialChoices, ...choices }),
  );

  return {
    initialState,
    reducer: { [resourceName]: filterActionsForReducerByStartsWith(reduce, resourceName) },
    select,
    selectChoices,
    createSelect:
      <Field extends keyof Choices>(field: Field) =>
      (state: State): Choices[Field] =>
        selectChoices(state)[field],
  };
}
