import type { User } from '../accounts.ts';
import type { World, WorldOptions } from '../world/world.ts';
import type { Change, Collection } from './collection.ts';
import type { Timeline } from './timeline.ts';

/** The service's in-memory state. */
export interface Store {
  world: World;
  /** Replaced on reset, which drops all scheduled tasks. */
  timeline: Timeline;
  records(resource: string): Collection;
  hasPermissions(user: User, flags: readonly string[]): boolean;
  reset(options: WorldOptions): void;
  onChange(listener: (change: Change) => void): void;
}
