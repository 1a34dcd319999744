import { isAndroid } from '@/platform/device';
import { getTestId } from './testId';

jest.mock('@/platform/device', () => ({ getBundleId: () => 'com.app', isAndroid: jest.fn() }));

const LONG = 'com.app:id/list';

test.each([
  ['list', false, { testID: 'list' }],
  ['list', true, { testID: LONG }],
  [LONG, false, { testID: 'list' }],
  [LONG, true, { testID: LONG }],
  ['', true, {}],
  [undefined, true, {}],
])('%s, on Android: %s', (id, onAndroid, expected) => {
  jest.mocked(isAndroid).mockReturnValue(onAndroid);
  expect(getTestId(id)).toEqual(expected);
});

test('omits test IDs in production', () => {
  const environment = process.env.EXPO_PUBLIC_ENVIRONMENT;
  process.env.EXPO_PUBLIC_ENVIRONMENT = 'PRODUCTION';
  expect(getTestId('list')).toEqual({});
  process.env.EXPO_PUBLIC_ENVIRONMENT = environment;
});
