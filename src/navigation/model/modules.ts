import type { ComponentType } from 'react';
import type { ModuleName } from './names';

/** Loads the code of a component when it is first needed: `() => import('./Orders')`. */
export type Load<Properties extends object = object> = () => Promise<{
  readonly default: ComponentType<Properties>;
}>;

/** The navigator of each module. */
export type Modules = Readonly<Partial<Record<ModuleName, Load>>>;

let modules: Modules = {};

/**
 * Only the root knows every module's screens, so it hands them down, once, before anything is drawn.
 * A module that it leaves out is offered nowhere.
 */
export function registerModules(table: Modules): void {
  modules = table;
}

export const getModules = (): Modules => modules;

export const isRegisteredModule = (name: string): name is ModuleName =>
  Object.hasOwn(modules, name);
