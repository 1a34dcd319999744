import type { ComponentType, FunctionComponent } from 'react';
import type { State } from '@/core/types';
import { getMainRouteName, type ModuleName } from './names';
import { hasScreen } from './screens';

/** A module as the tab bar, the "more" menu and the order setting offer it. */
export interface Tab {
  readonly Icon: FunctionComponent<{ fill?: string; height?: string; width?: string }>;
  /** A key for `translate`. */
  readonly title: string;
  /** Omit it for a module that needs no permission. */
  readonly selectIsAllowed?: (state: State) => boolean;
  /** The badge is hidden while this is 0. */
  readonly selectBadgeCount?: (state: State) => number;
  /** Replaces the default badge, which shows the count. */
  readonly Badge?: ComponentType;
}

export type Tabs = Readonly<Partial<Record<ModuleName, Tab>>>;

let tabs: ReadonlyMap<string, Tab> = new Map();

/** Called once by the root, after `registerScreens`. Drops modules without a main screen. */
export function registerTabs(table: Tabs): void {
  tabs = new Map(Object.entries(table).filter(([name]) => hasScreen(getMainRouteName(name))));
}

export const getTab = (moduleName: string): Tab | undefined => tabs.get(moduleName);

export const isRegisteredModule = (name: string): name is ModuleName => tabs.has(name);
