/*
 * Follows an order through editing: from the service into the form's model, and from there back
 * into a request body. The cases check that unchanged data survives the round trip, that new
 * orders and updates treat empty fields differently, and that planned times keep their day and
 * offset. Parsing of typed times and validation are tested on their own at the end. Expected
 * offsets of +01:00 in winter and +02:00 in summer assume a device in a Central European time
 * zone.
 */
import { configureI18n } from '@/intl/model/dictionary';
import type { Order } from '@/vocabulary/orders';
import { parseExecutionTime } from './executionTime';
import {
  getDuplicateOrder,
  getNewOrderEditModel,
  getOrderEditModelFromOrder,
  type OrderEditModel,
} from './orderEditModel';
import { getOrderFromOrderEditModel } from './orderPayload';
import { validateOrder } from './validateOrder';

const position = { latitude: 52.1, longitude: 5.3 };

/**
 * Holds values that must not come back in a request, such as the email, the state, the null
 * `addressId` and the empty `zip`.
 */
const ORDER: Order = {
  arrivalTolerance: 15,
  contact: { email: 'a@example.org', name: 'Ann', phone: null },
  currentState: 'SENT',
  description: 'Two pallets',
  destinationAddress: { addressId: null, city: 'Zeist', mapcode: 'X1', position, zip: '' },
  executionDateTime: '2025-05-06T14:30:00+02:00',
  isExecutionTimeSet: true,
  number: 'A-77',
  objectId: 'v1',
  orderId: 'r1',
  orderType: 'DELIVERY_ORDER',
};

/**
 * Loads with no saved addresses, so the destination is built from the order's own fields.
 */
const load = (fields: Partial<Order> = {}) =>
  getOrderEditModelFromOrder({ ...ORDER, ...fields }, {});
/**
 * The model has no `orderId` unless the fields supply one, so it stands for a new order.
 */
const create = (fields: Partial<OrderEditModel>) => ({ ...getNewOrderEditModel(), ...fields });

beforeEach(() => {
  // A winter day, so that "today" gets another offset than the sample order in May.
  jest.useFakeTimers({ now: new Date('2026-12-17T12:00:00') });
  configureI18n({ locale: 'en-GB', translations: {} });
});

test('an untouched order goes back as it came', () => {
  // The null phone stays because an id makes this an update. `toStrictEqual` also fails on keys
  // that are present but undefined, which matters for fields that should be left out.
  expect(getOrderFromOrderEditModel(load())).toStrictEqual({
    arrivalTolerance: 15,
    contact: { name: 'Ann', phone: null },
    description: 'Two pallets',
    destinationAddress: { city: 'Zeist', mapcode: 'X1', position },
    executionDateTime: '2025-05-06T14:30:00+02:00',
    isExecutionTimeSet: true,
    number: 'A-77',
    objectId: 'v1',
    orderId: 'r1',
    orderType: 'DELIVERY_ORDER',
  });
});

test('a new order leaves out empty fields, and an update clears them', () => {
  const model = create({
    arrivalTolerance: 30,
    destinationAddress: { addressId: 'a1', city: 'Zeist', name1: 'Depot', position },
  });
  // The tolerance of 30 is missing from both results because it is sent only with a set time.
  const common = {
    executionDateTime: '2026-12-17T00:00:00+01:00',
    isExecutionTimeSet: false,
    orderType: 'SERVICE_ORDER',
  };
  // `name1` belongs to the saved address and is not part of the request.
  const destination = { addressId: 'a1', city: 'Zeist', position };
  expect(getOrderFromOrderEditModel(model)).toStrictEqual({
    ...common,
    contact: {},
    destinationAddress: destination,
  });
  // Sent as empty strings by the update, so that values stored from a previous destination do not
  // linger.
  const blanks = { countryCode: '', federalState: '', mapcode: '', street: '', zip: '' };
  expect(getOrderFromOrderEditModel({ ...model, number: '1', orderId: 'r1' })).toStrictEqual({
    ...common,
    contact: { name: '', phone: '' },
    description: null,
    destinationAddress: { ...destination, ...blanks },
    number: '1',
    objectId: null,
    orderId: 'r1',
  });
});

// Texts are cut to the limit and then back to the last comma. The municipality has 55 characters;
// its first 50 split into "a", "", "b" and a run of "c", of which the cut-off last part and the
// empty one are dropped, leaving "a,b". The subdivision has no comma within its first 50
// characters, so all 50 stay.
test.each([
  [{ streetName: 'Laan', streetNumber: '4' }, { street: 'Laan 4' }],
  [{ countryCode: 'NLD' }, { countryCode: 'NL' }],
  [{ countryCode: 'N' }, { countryCode: null }],
  [{ postalCode: '12345678901' }, { zip: '1234567890' }],
  [{ municipality: `a,,b,${'c'.repeat(50)}` }, { city: 'a,b' }],
  [{ countrySubdivision: `${'s'.repeat(55)},t` }, { federalState: 's'.repeat(50) }],
])('a found place with %j is sent as %j', (address, expected) => {
  // The `locationId` marks a found place, whose texts are read from the nested `address` and which
  // is sent with a null `addressId`.
  const model = create({ destinationAddress: { address, locationId: 'l1', position } });
  expect(getOrderFromOrderEditModel(model).destinationAddress).toStrictEqual({
    addressId: null,
    position,
    ...expected,
  });
});

test('a duplicate is a new order for the whole of today, with the saved address', () => {
  const address = { addressId: 'a1', name1: 'Depot', position };
  // The outdated city shows that the saved address replaces the order's own fields.
  const order = { ...ORDER, destinationAddress: { addressId: 'a1', city: 'Old' } };
  const copy = getDuplicateOrder(getOrderEditModelFromOrder(order, { a1: address }));
  // Without an id the copy is sent as a new order, so the null phone is left out here, although an
  // update would keep it.
  expect(getOrderFromOrderEditModel(copy)).toStrictEqual({
    contact: { name: 'Ann' },
    description: 'Two pallets',
    destinationAddress: { addressId: 'a1', position },
    executionDateTime: '2026-12-17T00:00:00+01:00',
    isExecutionTimeSet: false,
    objectId: 'v1',
    orderType: 'DELIVERY_ORDER',
  });
});

// Twelve o'clock is the special case of the 12-hour clock: 12 % 12 is 0, so "12:05 AM" becomes
// hour 0 and "12:05 PM" hour 0 + 12. In the New York-style offset case, 20:30 at -05:00 is 01:30
// UTC, which is 02:30 on the next local day.
test.each([
  ['en-US', '2025-05-06T14:05:00+02:00', '2:05 PM', '2025-05-06T14:05:00+02:00'],
  ['en-US', '2025-05-06T00:05:00+02:00', '12:05 AM', '2025-05-06T00:05:00+02:00'],
  ['en-US', '2025-05-06T12:05:00+02:00', '12:05 PM', '2025-05-06T12:05:00+02:00'],
  ['da-DK', '2025-05-06T14:05:00+02:00', '14:05', '2025-05-06T14:05:00+02:00'],
  ['en-GB', '2025-01-06T20:30:00-05:00', '02:30', '2025-01-07T02:30:00+01:00'],
  // The second half past two of the night the clocks go back.
  ['en-GB', '2025-10-26T02:30:00+01:00', '02:30', '2025-10-26T02:30:00+01:00'],
] as const)('in %s, %s reads %s and is saved as %s', (locale, executionDateTime, text, saved) => {
  // Set before loading, because the model's time text is formatted in the current locale.
  configureI18n({ locale, translations: {} });
  const model = load({ executionDateTime });
  expect(model.executionTime).toBe(text);
  expect(getOrderFromOrderEditModel(model).executionDateTime).toBe(saved);
});

// The first two keep the day they are written with, although midnight at +13:00 is still the 5th
// in UTC. The last is written as the 5th but is exactly local midnight on the 6th.
test.each(['2025-05-06T00:00:00+13:00', '2025-05-06T00:00:00-11:00', '2025-05-05T22:00:00Z'])(
  'a whole-day order at %s keeps its day',
  (executionDateTime) => {
    const model = load({ executionDateTime, isExecutionTimeSet: false });
    expect(getOrderFromOrderEditModel(model).executionDateTime).toBe('2025-05-06T00:00:00+02:00');
  },
);

// The date is local midnight at +01:00, and the clocks go forward two hours later. Reusing the
// offset of midnight would be wrong for 9:00.
test('the offset is the one in force at the planned time', () => {
  const model = create({
    executionDate: '2025-03-29T23:00:00.000Z',
    executionTime: '9:00',
    isExecutionTimeSet: true,
  });
  expect(getOrderFromOrderEditModel(model).executionDateTime).toBe('2025-03-30T09:00:00+02:00');
});

// Minutes need two digits, and AM or PM needs a space before it.
test.each([
  ['2:30 pm', 14],
  ['14:30 PM', 14],
  ['14:30 AM', 14],
  ['24:00', undefined],
  ['9:5', undefined],
  ['9:05PM', undefined],
])('the hour of "%s" is %s', (text, hour) => {
  expect(parseExecutionTime(text)?.hour).toBe(hour);
});

// Limits are tested on both sides where it matters: a description may have 2000 characters but not
// 2001. An invalid time is ignored while the order is for the whole day, the number is checked
// only for an order that has an id, and a vehicle is required only for sending.
test.each<[Partial<OrderEditModel>, boolean, string[]]>([
  [{ description: 'd'.repeat(2000), executionTime: 'x' }, false, []],
  [{}, true, ['objectId']],
  [{ number: 'n'.repeat(21) }, false, []],
  [{ number: 'n'.repeat(21), orderId: 'r1' }, false, ['number']],
  [{ number: null, orderId: 'r1' }, false, ['number']],
  [
    { contactName: 'n'.repeat(51), contactPhone: '1'.repeat(21), description: 'd'.repeat(2001) },
    false,
    ['description', 'contactName', 'contactPhone'],
  ],
  [{ isExecutionTimeSet: true }, false, ['executionTime']],
  [
    { destinationAddress: { position: { ...position, latitude: 91 } } },
    false,
    ['destinationAddress'],
  ],
])('validation %#', (fields, isSending, invalidFields) => {
  // A valid destination comes first, so that a case reports it only when its own fields replace
  // it.
  const model = create({ destinationAddress: { position }, ...fields });
  expect(validateOrder(model, isSending)).toEqual(invalidFields);
});
