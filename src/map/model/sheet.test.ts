import { getStopAfterDrag } from './sheet';

test.each([
  ['compact', -5, 0, 'full'],
  ['compact', 60, 0, 'hidden'],
  ['compact', 10, 0, 'compact'],
  ['compact', 10, 900, 'hidden'],
  // Pulled up, then flicked back.
  ['compact', -300, 1500, 'compact'],
  ['full', 700, 3000, 'compact'],
  ['full', 5, 0, 'compact'],
  ['full', -50, 0, 'full'],
  ['full', 100, -1500, 'full'],
] as const)('from %s, a drag of %s px at %s px/s ends %s', (stop, translation, velocity, end) => {
  expect(getStopAfterDrag(stop, { translation, velocity })).toBe(end);
});
