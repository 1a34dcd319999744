import type { Benchmark } from '@/core/benchmark';
import type { Position } from '@/vocabulary/basics';
import { getLayerMarkers } from './layerMarkers';
import { createToPoints } from './mapPoints';

interface Vehicle {
  objectId: string;
  position?: Position;
}

const CHANGED_VEHICLES = 100;

/** A phone over the middle of the fleet, which fills the screen at a span of 3 degrees. */
const getViewport = (span: number) => ({
  latitude: 54.1,
  latitudeDelta: span * 1.2,
  longitude: 9.9,
  longitudeDelta: span,
  width: 390,
});

function showFleet(response: string) {
  const vehicles: Vehicle[] = JSON.parse(response);
  const toPoints = createToPoints<Vehicle>(({ objectId }) => objectId);
  const points = toPoints(vehicles);
  getLayerMarkers(points, getViewport(3), true);
  return { points, toPoints, vehicles };
}

export default [
  {
    name: 'Map: clusters after a pan or zoom',
    goals: { warm: 0.02, jitless: 0.05 },
    prepare(response) {
      const { points } = showFleet(response);
      return () => getLayerMarkers(points, getViewport(1), true);
    },
  },
  {
    name: `Map: clusters after a live change of ${CHANGED_VEHICLES}`,
    goals: { warm: 0.4, jitless: 1.5 },
    prepare(response) {
      const { toPoints, vehicles } = showFleet(response);
      const moved = vehicles.map(({ objectId, position }, index) => ({
        objectId,
        position:
          position && index % (vehicles.length / CHANGED_VEHICLES) === 0
            ? { ...position, latitude: position.latitude + 0.002 }
            : position,
      }));
      return () => getLayerMarkers(toPoints(moved), getViewport(3), true);
    },
  },
] satisfies Benchmark[];
