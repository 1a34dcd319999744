import { formatPosition } from '@/addresses/model/formatPosition';
import { formatTime } from '@/intl/model/formatDates';
import { formatStandstillPosition, formatStandstillTitle } from './formatStandstill';

const position = { latitude: 54.3, longitude: 10.1 };
const locationDescription = { address: 'Main St 1' };

test.each([
  [{ locationDescription, position, positionAddressId: 'a1' }, 'Depot'],
  [{ locationDescription, position, positionAddressId: 'deleted' }, 'Main St 1'],
  [{ locationDescription: {}, position }, formatPosition(position)],
  [{ position: { latitude: 91, longitude: 0 } }, '—'],
])('the position of %j is %s', (standstill, text) => {
  const addresses = { a1: { addressId: 'a1', name1: 'Depot' } };
  expect(formatStandstillPosition(standstill, addresses)).toBe(text);
});

test('the title leaves out missing times', () => {
  const startTime = '2026-03-05T10:00:00Z';
  expect(formatStandstillTitle({ startTime })).toBe(formatTime(startTime));
  expect(formatStandstillTitle({})).toBe('');
});
