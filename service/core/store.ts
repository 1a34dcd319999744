import type { User } from '../accounts.ts';
import type { World, WorldOptions } from '../world/world.ts';
import type { Change, Collection } from './collection.ts';

/** All that the service knows, in memory. */
export interface Store {
  world: World;
  records(resource: string): Collection;
  hasPermissions(user: User, flags: readonly string[]): boolean;
  reset(options: WorldOptions): void;
  onChange(listener: (change: Change) => void): void;
}
