import { buildSettings } from '@/core/buildSettings';
import { openURL } from '@/platform/links';
import { shareToMapsApp } from './share';

jest.mock('@/platform/links');
jest.mock('@/platform/device', () => ({ isIos: () => true }));

const POSITION = { latitude: 52.37, longitude: 4.89 };
const ENCODED = 'Dam%201,%20A%26B%3D%231';

test.each([
  ['APPLE', `maps://?q=${ENCODED}&ll=52.37,4.89`],
  [
    'HALVEX',
    `${buildSettings.webMapsUrl}/maps/search/?api=1&query=52.37,4.89&destination=${ENCODED}`,
  ],
] as const)('the text cannot alter the %s link', async (provider, link) => {
  await shareToMapsApp(provider, POSITION, 'Dam 1, A&B=#1');
  expect(openURL).toHaveBeenCalledWith(link);
});

test('an invalid position opens nothing', async () => {
  await shareToMapsApp('GOOGLE', { ...POSITION, latitude: 91 }, 'Dam');
  expect(openURL).not.toHaveBeenCalled();
});
