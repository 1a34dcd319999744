/*
 * Builds the in-memory store: a world made from options, one collection per resource, a timeline
 * and a single change emitter. Filling creates the world first and then derives the rows of each
 * collection from it. Once the store object exists, the simulation hooks of the resources run
 * against it, and a reset repeats the same sequence. Collections report their changes to the
 * emitter, which passes them to the registered listeners.
 */
import { EventEmitter } from 'node:events';
import { type Change, type Collection, createCollection } from './core/collection.ts';
import type { Store } from './core/store.ts';
import { createTimeline } from './core/timeline.ts';
import { resources } from './resources.ts';
import { createWorld } from './world/createWorld.ts';
import type { World, WorldOptions } from './world/world.ts';

export function createStore(initial: WorldOptions): Store {
  // Created once per store and kept across resets, so listeners registered before a reset also
  // hear changes from the collections built after it.
  const changes = new EventEmitter<{ change: [Change] }>();
  let collections = new Map<string, Collection>();

  // Takes the world directly from its own call rather than from the store, because the first call
  // happens while the store object is still being built. Reading `store` in here would throw on
  // that call.
  const fill = (options: WorldOptions): World => {
    const world = createWorld(options);
    // The new map replaces the old one only after each resource has produced its rows. If one of
    // them throws, the previous collections stay in place. Two resources with the same name would
    // leave just the later one reachable.
    collections = new Map(
      resources.map((resource) => [
        resource.name,
        createCollection({
          name: resource.name,
          key: resource.key,
          rows: resource.records(world),
          stamp: resource.stamp,
          announce: (change) => changes.emit('change', change),
        }),
      ]),
    );
    return world;
  };

  // Needs a finished store, so it is called after the store object is assigned and not from within
  // `fill`. Resources without a `simulate` hook are skipped.
  const simulate = () => {
    for (const resource of resources) resource.simulate?.(store);
  };

  const store: Store = {
    world: fill(initial),
    timeline: createTimeline(),
    // Looks the collection up at call time. A collection obtained before a reset belongs to the
    // old map, so callers should ask again after a reset instead of keeping a reference. An
    // unknown name throws rather than returning undefined.
    records(resource) {
      const collection = collections.get(resource);
      if (!collection) throw new Error(`There is no resource "${resource}".`);
      return collection;
    },
    // Grants access only if the user's record lists every requested flag. A user without a record,
    // or whose `controlFlags` is not an array, is refused even for an empty list of flags. With a
    // record, an empty list is granted, because `every` is true for no elements.
    hasPermissions(user, flags) {
      const granted = store.records('controlFlags').get(user.userId)?.controlFlags;
      return Array.isArray(granted) && flags.every((flag) => granted.includes(flag));
    },
    reset(options) {
      // The order matters: world and collections, then the timeline, then the simulation. Hooks
      // receive the store itself, so running them earlier would let them see the previous world or
      // timeline.
      store.world = fill(options);
      store.timeline = createTimeline();
      simulate();
    },
    // Listeners run synchronously, in the order they were added, while the change is being
    // announced. A listener that throws therefore interrupts that announcement, and one added
    // twice is called twice.
    onChange: (listener) => {
      changes.on('change', listener);
    },
  };
  simulate();
  return store;
}
