import type { ComponentType } from 'react';
import type { State } from '@/core/types';
import type { RdtInfringementLevels } from '@/vocabulary/remainingDrivingTimes';
import type { ModuleName } from './names';

/** What waits for the user in a module: so many things, or an infringement of a driving-time rule. */
export type Badge = number | RdtInfringementLevels | undefined;

export interface Module {
  readonly Navigator: ComponentType;
  readonly selectBadge?: (state: State) => Badge;
}
export type Modules = Readonly<Partial<Record<ModuleName, Module>>>;

let modules: Modules = {};

/**
 * Only the root knows every module's screens, so it hands them down, once, before anything is drawn.
 * A module that it leaves out is offered nowhere.
 */
export function registerModules(table: Modules): void {
  modules = table;
}

export const getModules = (): Modules => modules;

export const getModule = (name: string): Module | undefined =>
  Object.hasOwn(modules, name) ? modules[name as ModuleName] : undefined;
