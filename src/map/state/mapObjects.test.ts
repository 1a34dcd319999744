import type { State } from '@/core/types';
import { findMarkerObject } from '../model/mapObjects';
import { selectMapModuleObjectsMarkers, selectMapModuleSearchObjectsCounter } from './mapObjects';
import { selectObjectPoints } from './mapPoints';

const position = { latitude: 54.3, longitude: 10.1 };
const objects = {
  van: { objectId: 'van', name: 'Van', position },
  lost: { objectId: 'lost', name: 'Lost', position: { latitude: 400, longitude: 10 } },
  tractor: { objectId: 'tractor', name: 'Tractor' },
  trailer: { objectId: 'trailer', name: 'Trailer', objectClass: 'TRAILER', position },
  hidden: { objectId: 'hidden', name: 'Hidden' },
  crane: { objectId: 'crane', name: 'Crane', objectClass: 'MACHINERY' },
};

const createState = (searchTerm: string, changes?: object): State => ({
  activeCouplings: {
    data: {
      1: { assetObjectId: 'trailer', vehicleObjectId: 'tractor' },
      2: { assetObjectId: 'trailer', vehicleObjectId: 'gone' },
      3: { assetObjectId: 'crane', vehicleObjectId: 'hidden' },
    },
  },
  controlFlags: { data: { controlFlags: ['assets'] } },
  mapModule: { data: { searchTerm } },
  navigation: { data: { moduleName: 'map' } },
  objects: { data: { ...objects, ...changes } },
});

test.each([
  ['', ['trailer', 'van'], '6'],
  ['trail', ['trailer'], '1/6'],
  ['crane', [], '1/6'],
])(
  'the map shows the matches for "%s" that have a position: %s',
  (searchTerm, expected, counter) => {
    const state = createState(searchTerm);
    const markers = selectMapModuleObjectsMarkers(state);
    expect(markers.map(({ objectId }) => objectId).sort()).toEqual(expected);
    expect(selectMapModuleSearchObjectsCounter(state)).toBe(counter);
  },
);

test.each([
  ['its vehicle', { tractor: { ...objects.tractor, position } }, 'tractor', ['van', 'tractor']],
  ['itself if its vehicle has no position', {}, 'trailer', ['van', 'trailer']],
])('the marker of a towed asset is that of %s', (_, changes, expected, points) => {
  const state = createState('', changes);
  const markers = selectMapModuleObjectsMarkers(state);
  expect(findMarkerObject(markers, 'trailer')?.objectId).toBe(expected);
  expect(selectObjectPoints(state)).toEqual(points.map((id) => ({ id, position })));
});
