import NetInfo, { NetInfoStateType } from '@react-native-community/netinfo';
import { getNetworkState } from './network';
import { getNetworkState as getBrowserNetworkState } from './network.web';

jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);

test('a phone with an unknown connection may send requests', async () => {
  jest.mocked(NetInfo.fetch).mockResolvedValueOnce({
    details: null,
    isConnected: false,
    isInternetReachable: null,
    type: NetInfoStateType.unknown,
  });
  expect(await getNetworkState()).toMatchObject({ isConnected: true });
});

test.each([
  ['reachable', async () => new Response(), true],
  ['unreachable', async () => Promise.reject(new TypeError()), false],
])(
  'when the browser is offline, the state follows a local service that is %s',
  async (_, fetchStub, isConnected) => {
    global.fetch = fetchStub;
    expect(await getBrowserNetworkState()).toMatchObject({ isConnected });
  },
);
