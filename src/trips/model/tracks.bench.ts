/*
 * Measures turning a long track into a map line, which includes filtering its positions and
 * thinning them.
 */
import type { Benchmark } from '@/core/benchmark';
import { getLine } from './tracks';

/**
 * Above the 10,000 positions from which a line is thinned, so the costly path runs.
 */
const POINTS = 15_000;

/** A courier's day: winding drives of up to 30 km that keep returning to the same area. */
const RESPONSE = JSON.stringify(
  Array.from({ length: POINTS }, (_, index) => {
    // One point every four seconds, 16 hours and 40 minutes in total.
    const time = new Date(Date.UTC(2026, 0, 1, 4, 0, 4 * index)).toISOString();
    const position = {
      latitude: 54.3 + 0.15 * Math.sin(index / 410) + 0.01 * Math.sin(index / 37),
      longitude: 10.1 + 0.2 * Math.cos(index / 670) + 0.01 * Math.cos(index / 29),
    };
    return { gpsTime: time, position, receiveTime: time, speed: 50 };
  }),
);

export default [
  {
    name: `A trace of ${POINTS} points, parsed response to line`,
    goals: { warm: 0.3, jitless: 0.6 },
    prepare() {
      // Parsed here, outside the returned function, which only builds the line.
      const points = JSON.parse(RESPONSE);
      return () => getLine(points);
    },
  },
] satisfies Benchmark[];
