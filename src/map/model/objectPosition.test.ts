import { getFitToPositions } from './objectPosition';

const at = (latitude: number) => ({ latitude, longitude: 10 });
const OBJECT = {
  destinationPosition: at(3),
  eta: new Date().toISOString(),
  position: at(1),
  stealthMode: 'DEACTIVATED',
} as const;

test.each([
  ['objectDestinationPosition', {}, [3]],
  ['objectPosition', {}, [1]],
  [undefined, {}, [3, 2, 1]],
  ['objectPosition', { position: at(91) }, [3, 2]],
  ['objectDestinationPosition', { stealthMode: 'ACTIVATED' }, [2, 1]],
] as const)('fitting to %s with %j', (fitTo, changes, expected) => {
  expect(getFitToPositions(fitTo, { ...OBJECT, ...changes }, [at(2)])).toEqual(expected.map(at));
});
