/*
 * Gives drivers scores that are computed while a reply is presented, and only for the names that
 * the query asks for. The stored record holds just the driver id and a seed.
 */
import { accepted, parseInterval } from '../core/query.ts';
import { createRandom } from '../core/random.ts';
import { defineResource } from '../core/resource.ts';

export const driverKpis = defineResource({
  name: 'driverKpis',
  key: 'driverId',
  permissions: ['driversTrimoScore'],
  filters: {
    // The interval does not narrow the result, as the returned filter keeps every record.
    interval: ([value]) => {
      parseInterval(value);
      return () => true;
    },
    names: accepted,
  },
  // Every eighth driver has not driven enough to have a score.
  records: (world) =>
    world.drivers
      .filter(({ index }) => index % 8 !== 7)
      .map(({ driverId, index }) => ({ driverId: Number(driverId), seed: index })),
  present({ driverId, seed }, { query }) {
    // The numbers are drawn in the order of the requested names, so a score depends on its name's
    // position in the query.
    const random = createRandom(Number(seed));
    const names = (query.names ?? []).flatMap((value) => value.split(','));
    const kpis = names.map((name) => [name, Math.round(random.between(0.15, 1) * 1000) / 1000]);
    return { driverId, kpis: Object.fromEntries(kpis) };
  },
});
