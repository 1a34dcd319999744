/*
 * Mounts ObjectDetailsConnected on a feature store with a mocked fetch and checks which tabs and
 * cards appear, what is requested, and how refused or malformed data is shown. Each test calls
 * setUp first: it installs the fake timers, the locale and the fetch mock, puts permissions and
 * objects into the store and renders. Tests then change state through the returned dispatch and
 * show, which both let timers and promises run before they return, and read the outcome from the
 * screen or from the recorded paths.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { controlFlagsResource } from '@/account/state/controlFlags';
import { createActions } from '@/core/resource/actions';
import { configureIntl } from '@/intl/model/configureIntl';
import { selectedTab, selectedTire } from '@/map/state/detailsSelection';
import { objectOutputsSaga } from '@/objects/effects/objectOutputs';
import { activeCouplingsResource } from '@/objects/state/activeCouplings';
import { chassisResource } from '@/objects/state/chassis';
import { electricVehicleStatesResource } from '@/objects/state/electricVehicleStates';
import { objectDetailsResource } from '@/objects/state/objectDetails';
import { objectInputsResource } from '@/objects/state/objectInputs';
import { objectMotionDetectionsResource } from '@/objects/state/objectMotionDetections';
import { objectOutputsResource } from '@/objects/state/objectOutputs';
import { objectsResource } from '@/objects/state/objects';
import { objectsModuleSlice } from '@/objects/state/objectsModule';
import { objectTireIssuesResource } from '@/objects/state/objectTireIssues';
import { tiresResource } from '@/objects/state/tires';
import { createFeatureStore } from '@/testing/testFeature';
import { createResponse, type ResponseSpec } from '@/testing/testService';
import { VehicleObjectDetailsModel } from '@/vocabulary/vehicleObjectDetails';
import { ObjectDetailsConnected } from './widgets/ObjectDetailsConnected';

// The mocked exports are spread last, so they replace the real ones of the same name while the
// rest of the module stays real.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  ...jest.requireActual('@/testing/mocks/reactNavigation'),
}));

/**
 * These are granted to the account, whereas controlFlags below sits on single objects. The tests
 * need both: an unknown object still gets the drivers, orders and trips tabs, but not traces or
 * tpms.
 */
const PERMISSIONS = [
  ...['assets', 'drivers', 'viewDriver', 'orders', 'viewOrder', 'track'],
  ...['trips', 'viewTripRelatedData', 'viewTpmsData', 'viewTireData'],
];
const controlFlags = ['viewObject', 'viewTrack', 'viewTpmsData'];
/**
 * The van has neither a class nor flags of its own, which leaves it without the tpms tab and makes
 * it the case for falling back.
 */
const OBJECTS = [
  { objectId: 'truck', name: 'Truck', objectClass: 'VEHICLE', controlFlags },
  { objectId: 'trailer', name: 'Box', objectClass: 'TRAILER', controlFlags },
  { objectId: 'van', name: 'Van' },
];
/**
 * Already a full response with a body, so it can be used directly as a value in the responses of
 * setUp.
 */
const CHASSIS = { body: { axles: [{ axleNo: 1 }] } };

/**
 * Builds the action from the resource name alone, so data reaches the store without a request and
 * leaves no entry in paths.
 */
const receive = (resourceName: string, body: unknown) =>
  createActions({ resourceName }).receive(body);
/**
 * Advances the fake clock by 100 ms inside act, so promises resolve and the resulting renders
 * finish before the next assertion.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(100));
const getTabs = () =>
  screen.getAllByRole('tab').map(({ props }) => props.testID.replace('styled-icon-tab-', ''));

/** `responses` is keyed by the end of the URL's path. Everything else is not found. */
async function setUp(objectId: string, responses: Record<string, ResponseSpec> = {}) {
  // Must come before the store and the render, because settle can advance only timers that were
  // created while the fake clock was installed.
  jest.useFakeTimers();
  configureIntl({ locale: 'en-GB', translations: { 'en-GB': {} }, useMetricSystem: true });
  const paths: string[] = [];
  // The first key that ends the path wins, so /api/objects/truck/details is matched by
  // "truck/details" and by plain "details" alike. Without a match the empty array leaves response
  // undefined, which becomes a 404.
  global.fetch = jest.fn(async (url) => {
    const path = new URL(String(url)).pathname;
    paths.push(path);
    const [, response] = Object.entries(responses).find(([end]) => path.endsWith(end)) ?? [];
    return createResponse(response ?? { status: 404 });
  });
  const store = createFeatureStore(
    [
      ...[activeCouplingsResource, chassisResource, controlFlagsResource, objectsModuleSlice],
      ...[electricVehicleStatesResource, objectDetailsResource, objectInputsResource],
      ...[objectMotionDetectionsResource, objectOutputsResource, objectsResource],
      ...[objectTireIssuesResource, tiresResource],
    ],
    objectOutputsSaga,
  );
  // Permissions and objects are in the store before the first render, so the tabs are right from
  // the start and need no request.
  store.dispatch(receive('controlFlags', { controlFlags: PERMISSIONS }));
  store.dispatch(receive('objects', OBJECTS));
  const getView = (id: string) => (
    <Provider store={store}>
      <ObjectDetailsConnected objectId={id} />
    </Provider>
  );
  await render(getView(objectId));
  await settle();
  return {
    paths,
    // Settles after the action as well, so requests that the new state sets off are answered
    // before the caller asserts.
    async dispatch(action: Parameters<typeof store.dispatch>[0]) {
      await act(async () => void store.dispatch(action));
      await settle();
    },
    // Rerenders with the same store, so a tab chosen for one object is still stored when the next
    // one is shown.
    async show(id: string) {
      await screen.rerender(getView(id));
      await settle();
    },
  };
}

test.each([
  ['truck', ['details', 'drivers', 'orders', 'trips', 'traces', 'tpms']],
  ['trailer', ['details', 'traces', 'tpms']],
  ['unknown', ['details', 'drivers', 'orders', 'trips']],
])('the tabs of the %s object', async (objectId, tabs) => {
  await setUp(objectId);
  expect(getTabs()).toEqual(tabs);
});

test('falls back to the cards without forgetting the tab, and requests each object once', async () => {
  const tanks = { dieselExhaustFluidLevelPercentage: 12, fuelLevelPercentage: 64 };
  const details = { ...tanks, fuelType: 'DIESEL', linkDeviceType: 'MERVANTH', objectId: 'van' };
  const { dispatch, paths, show } = await setUp('van', { 'van/details': { body: details } });
  // The van does not offer tpms, so the cards appear although tpms is what the store now holds.
  await dispatch(selectedTab.change('tpms', false));
  expect(screen.getByTestId('objects-details-tab-detail')).toBeOnTheScreen();
  expect(screen.getByTestId('object-status-card')).toHaveTextContent(/64%.+cvl_adblue_level.+12%/);
  await show('truck');
  // Replaces every object record with a new one, as a live update would. The details must not be
  // requested again just because the record changed.
  await dispatch(
    receive(
      'objects',
      OBJECTS.map((object) => ({ ...object, speed: 5 })),
    ),
  );
  expect(screen.getByTestId('object-details-tab-tpms')).toBeOnTheScreen();
  expect(paths).toContain('/api/objects/truck/details');
  // Comparing the list with its own deduplicated copy fails as soon as one path was requested
  // twice.
  expect(paths).toEqual([...new Set(paths)]);
});

test('shows a pending command on its output only, and takes it back when it fails', async () => {
  // The input and the output share index 0 and state OFF, so a pending command that was matched by
  // index alone would show on both rows.
  const port = { index: 0, state: 'OFF', type: 'INPUT' };
  await setUp('truck', {
    inputs: { body: [port] },
    outputs: { body: [{ ...port, controlFlags: ['performObjectFunctions'] }] },
  });
  const card = within(screen.getByTestId('object-io-card'));
  const { fetch } = global;
  const refusal = Promise.withResolvers<Response>();
  // The next request, which is the command, hangs until the test resolves it. Later requests fall
  // through to the mock from setUp.
  global.fetch = jest.fn(fetch).mockReturnValueOnce(refusal.promise);

  await fireEvent.press(card.getByRole('switch'));
  expect(card.getByRole('switch')).toBeChecked();
  // Before the press both rows read off. With the command pending only the input does, and after
  // the refusal the count is back at 2.
  expect(card.getAllByText(/cvl_off/)).toHaveLength(1);
  refusal.resolve(createResponse({ status: 403 }));
  await settle();
  expect(card.getByRole('switch')).not.toBeChecked();
  expect(card.getAllByText(/cvl_off/)).toHaveLength(2);
});

test('failed reads are not shown as a disabled alarm or as healthy tyres', async () => {
  const refused = { status: 403 };
  const responses = { 'chassis/trailer': CHASSIS, motionDetection: refused, tires: refused };
  const { dispatch } = await setUp('trailer', responses);
  // With the motion detection refused, its state is unknown: the switch is locked and no text may
  // claim that the alarm is off.
  expect(screen.getByRole('switch')).toBeDisabled();
  expect(screen.queryByText(/cvl_disabled/)).toBeNull();
  await dispatch(selectedTab.change('tpms', false));
  expect(screen.getByTestId('load-failure')).toBeOnTheScreen();
  expect(screen.queryByText(/cvl_tpms_no_issues/)).toBeNull();
});

test('lists the vehicle before its trailer, and never requests a hidden partner', async () => {
  const { dispatch, paths } = await setUp('trailer', { 'chassis/trailer': CHASSIS });
  const couple = (id: string) => ({
    assetObjectId: 'trailer',
    couplingId: id,
    vehicleObjectId: id,
  });
  // The trailer is coupled with two partners, but "hidden" is not among the objects.
  // createSelectTpmsDetailsObjectIds turns such a set into truck, trailer and an empty id.
  await dispatch(receive('activeCouplings', [couple('hidden'), couple('truck')]));
  await dispatch(selectedTab.change('tpms', false));
  expect(screen.getAllByRole('header').map(({ children }) => children[0])).toEqual([
    'Truck',
    'Box',
  ]);
  // One chassis request for the trailer and one for the truck; a third would mean that the hidden
  // partner was requested.
  expect(paths.filter((path) => path.includes('chassis'))).toHaveLength(2);
});

// Not every entry is an array, so Jest wraps each one as a single argument, and [null] arrives as
// an array instead of being spread into null.
test.each([5, 'x', true, null, {}, [null]])('%j in every field breaks nothing', async (value) => {
  // Gives every name in a space-separated list the same value, so fill('a b') with 5 yields a: 5
  // and b: 5.
  const fill = (names: string) => Object.fromEntries(names.split(' ').map((name) => [name, value]));
  const port = fill('controlFlags index name state type');
  const issues = [null, fill('axle positions severity type')];
  // Id and location stay valid so that the tyre can be placed on axle 1 and selected below, while
  // its issues and readings are malformed.
  const tire = {
    issues,
    location: { axle: 1, wheel: 'L1' },
    sensor: fill('serialNo'),
    state: fill('batteryStatus pressure temperature time'),
    tireId: 't',
  };
  const axles = [null, fill('axleNo wheelCount'), { ...fill('recommendedPressure'), axleNo: 1 }];
  // The names come from the vocabulary, so a field added there is covered without a change here.
  const details = fill(Object.values(VehicleObjectDetailsModel).join(' '));
  const battery = fill('batteryLevel estimatedTimeToCharge fuelType isCharging');
  const { dispatch } = await setUp('truck', {
    'chassis/truck': { body: { axles } },
    details: { body: { ...details, objectId: 'truck' } },
    electricVehicleStates: { body: [{ ...battery, objectId: 'truck', range: 1 }] },
    inputs: { body: [null, port, { ...port, type: 'INPUT' }] },
    outputs: { body: [null, port] },
    tires: { body: [null, fill('issues location sensor state tireId'), tire] },
  });
  // JSON.stringify writes a numeric NaN as null and drops undefined properties, so a match means
  // that the word ended up in a rendered string.
  const expectSoundText = () =>
    expect(JSON.stringify(screen.toJSON())).not.toMatch(/NaN|undefined|Invalid|\[object/);
  expect(screen.getByTestId('object-electric-card')).toBeOnTheScreen();
  expectSoundText();

  // Adds an issue without any fields to the null and the malformed one, then opens the tyre
  // itself, since its overlay formats further values.
  await dispatch(receive('objectTireIssues', [{ issues: [...issues, {}], objectId: 'truck' }]));
  await dispatch(selectedTab.change('tpms', false));
  await dispatch(selectedTire.change('t', false));
  expect(screen.getByTestId('tpms-overlay')).toBeOnTheScreen();
  expectSoundText();
});
