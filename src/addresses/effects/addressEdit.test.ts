/*
 * Runs the address edit saga in a small store with a fake `fetch`, and checks which writes are
 * sent and what state the form ends in. A typical test fills a form with `edit`, dispatches a save
 * or a delete, and lets fake time pass until the sagas are done. `respond` decides the answer to
 * each request, while `writes` keeps the requests other than GETs in the order they were sent.
 */
import { translate } from '@/intl/model/translate';
import { createFeatureStore } from '@/testing/testFeature';
import { createResponse } from '@/testing/testService';
import type { AddressEditData } from '../model/addressForm';
import {
  addressEditSlice,
  changeAddressEdit,
  deleteAddress,
  saveAddress,
  selectAddressDraft,
  selectAddressEditErrorMessage,
  startAddressEdit,
  toggleAddressEditGroup,
} from '../state/addressEdit';
import { addressesResource, selectAddressesData } from '../state/addresses';
import { addressGroupAddressesResource } from '../state/addressGroupAddresses';
import { addressEditSaga } from './addressEdit';

const NEW = { name1: 'Depot', position: { latitude: 54.3, longitude: 10.1 } };
const STORED = { ...NEW, addressId: 'a', fax: '123' };

const respond = jest.fn<Response, [request: string]>();
let writes: [string, unknown][];
let store: ReturnType<typeof createFeatureStore>;

const settle = () => jest.advanceTimersByTimeAsync(60_000);
const getDraft = () => selectAddressDraft(store.getState(), 'addresses');
const getError = () => selectAddressEditErrorMessage(store.getState());
const getMembership = (addressGroupId: string) => ({ addressGroupId, addressId: 'a' });

function edit(addressId: string | undefined, data: AddressEditData) {
  store.dispatch(startAddressEdit('addresses', { addressId, data: {}, formId: 'form' }));
  store.dispatch(changeAddressEdit('form', data));
}

async function save() {
  store.dispatch(saveAddress('addresses'));
  await settle();
}

beforeEach(() => {
  jest.useFakeTimers();
  writes = [];
  // A write to the addresses route returns the stored record by default, because a save counts as
  // successful only if the response carries an `addressId`. The pattern does not match the group
  // routes, which get an empty list.
  respond.mockImplementation((request) =>
    createResponse({ body: /^(PUT|POST) addresses/.test(request) ? STORED : [] }),
  );
  global.fetch = (async (url: string, { body, method }: RequestInit) => {
    const request = `${method} ${url.split('/api/')[1]}`;
    // Recorded before `respond` runs, so a request whose response is lost still counts as sent.
    if (method !== 'GET') writes.push([request, body && JSON.parse(`${body}`)]);
    return respond(request);
  }) as typeof fetch;
  store = createFeatureStore(
    [addressEditSlice, addressesResource, addressGroupAddressesResource],
    addressEditSaga,
  );
  store.dispatch(addressesResource.receive([STORED]));
});

test("sends only the user's changes, whatever memberships arrive meanwhile", async () => {
  edit('a', { contact: 'Ann', fax: '', info: '' });
  store.dispatch(toggleAddressEditGroup('form', { groupId: 'joined', isStored: false }));
  // 'kept' is toggled twice, which cancels out, so no request may mention it.
  for (const groupId of ['left', 'kept', 'kept']) {
    store.dispatch(toggleAddressEditGroup('form', { groupId, isStored: true }));
  }
  // 'colleague' is a membership that arrives while the form is open. The user never touched it, so
  // the save must not unassign it.
  store.dispatch(
    addressGroupAddressesResource.receive(
      ['left', 'colleague'].map((id) => ({ ...getMembership(id), addressGroupAddressId: id })),
    ),
  );
  // The second save, dispatched by `save()`, finds the draft already saving and is dropped, hence
  // the single PUT below. The empty fax is sent because it clears the stored '123'; the empty info
  // changes nothing and is left out.
  store.dispatch(saveAddress('addresses'));
  await save();
  expect(writes).toEqual([
    ['PUT addresses/a', { addressId: 'a', contact: 'Ann', fax: '' }],
    ['POST addressGroupAddresses/assign', [getMembership('joined')]],
    ['POST addressGroupAddresses/unassign', [getMembership('left')]],
  ]);
  expect(getDraft()?.savedAddressId).toBe('a');
});

test('does not send a value that became invalid just before the press', async () => {
  edit('a', { email: 'half@' });
  await save();
  expect(writes).toEqual([]);
});

test.each([
  [409, 'cvl_addresses_edit_error_hint_number_already_exists'],
  [500, 'cvl_an_error_occurred'],
])('a save that gets a %d keeps the form and shows %s', async (status, key) => {
  respond.mockImplementation(() => createResponse({ status }));
  edit(undefined, { ...NEW, number: '7' });
  await save();
  expect(getError()).toBe(translate(key, { number: '7' }));
  expect(getDraft()).toMatchObject({ data: { number: '7' }, isSaving: false });
  // The failed POST is not repeated without another press.
  expect(writes).toHaveLength(1);
});

test('a save to an address that another user has deleted removes it here too', async () => {
  // The 404 makes the saga reload the list, and the empty answer to that GET is what removes the
  // address.
  respond.mockImplementation((request) =>
    createResponse(request.startsWith('PUT') ? { status: 404 } : { body: [] }),
  );
  edit('a', { fax: '456' });
  await save();
  expect(getError()).not.toBe('');
  expect(selectAddressesData(store.getState())).toEqual({});
});

// `STORED` has the same name and position as `NEW`, but it was there before the first attempt, so
// it must not be mistaken for the created address. With `undefined`, the GET fails too.
test.each([
  ['updates the address that was created', [{ ...NEW, addressId: 'b' }], ['PUT addresses/b']],
  ['creates it if only an older twin exists', [], ['POST addresses']],
  ['sends nothing while the list cannot be read', undefined, []],
])('after a lost response, a second save %s', async (_, created, expected) => {
  respond.mockImplementation((request) => {
    if (request !== 'GET addresses' || !created) throw new TypeError('Network request failed');
    return createResponse({ body: [STORED, ...created] });
  });
  edit(undefined, NEW);
  await save();
  // The rename shows that the search for the created address uses the data of the first attempt,
  // not the current form.
  store.dispatch(changeAddressEdit('form', { name1: 'Renamed' }));
  await save();
  expect(writes.map(([request]) => request)).toEqual(['POST addresses', ...expected]);
});

test('reports a failed group change, although the address was saved', async () => {
  respond.mockImplementation((request) =>
    createResponse(request === 'POST addresses' ? { body: STORED } : { status: 403 }),
  );
  edit(undefined, NEW);
  store.dispatch(toggleAddressEditGroup('form', { groupId: 'g', isStored: false }));
  await save();
  expect(getDraft()?.savedAddressId).toBe('a');
  expect(getError()).toBe(translate('cvl_an_error_occurred'));
});

test('a save that ends late does not touch the next form', async () => {
  edit('a', { contact: 'Ann' });
  store.dispatch(saveAddress('addresses'));
  // The running save still addresses its changes to 'form', so the draft with the id 'next' has to
  // stay as it was opened.
  store.dispatch(startAddressEdit('addresses', { data: {}, formId: 'next' }));
  await settle();
  expect(getDraft()).toEqual({ data: {}, formId: 'next', groupChanges: {} });
});

test.each([
  [{ status: 400, body: { errorCode: 'In use.' } }, 'In use.'],
  [{ status: 500 }, undefined],
])('a delete that gets %j is reported', async (response, reason) => {
  respond.mockImplementation(() => createResponse(response));
  store.dispatch(deleteAddress('a'));
  await settle();
  expect(getError()).toBe(reason ?? translate('cvl_an_error_occurred'));
});
