import type { Benchmark } from '@/core/benchmark';
import type { VehicleObject } from '@/vocabulary/vehicleObject';
import { objectDatabaseAdapter } from './objectDatabase';

export default [
  {
    name: 'Cached fleet read back',
    goals: { warm: 1.5, jitless: 1.5 },
    async prepare(response, round) {
      if (round === 0) {
        const objects: VehicleObject[] = JSON.parse(response);
        const data = Object.fromEntries(objects.map((object) => [object.objectId, object]));
        await objectDatabaseAdapter.setItem('benchmark', { objects: { fetchState: 'idle', data } });
      }
      return () => objectDatabaseAdapter.getItem('benchmark');
    },
  },
] satisfies Benchmark[];
