import type { Reducer } from 'redux';
import type { AnyAction, State } from '@/core/types';
import type { ModuleName } from '../model/names';
import { selectNavigationModuleName } from './navigation';

/** As an action's `moduleName`: whichever module is open when the action is reduced. */
export const CURRENT_MODULE = '@current';

/** Directs a filter action at a module other than the open one. */
export const inModule = <Action extends AnyAction>(moduleName: ModuleName, action: Action) => ({
  ...action,
  moduleName,
});

/** Wraps the root reducer, because a slice's reducer cannot read the navigation slice. */
export const resolveCurrentModule =
  (reducer: Reducer<State, AnyAction>): Reducer<State, AnyAction> =>
  (state, action) =>
    reducer(
      state,
      state && action.moduleName === CURRENT_MODULE
        ? { ...action, moduleName: selectNavigationModuleName(state) }
        : action,
    );
