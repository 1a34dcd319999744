import { getNetworkState } from './network.web';

test.each([
  ['reachable', async () => new Response(), true],
  ['unreachable', async () => Promise.reject(new TypeError()), false],
])(
  'when the browser is offline, the state follows a local service that is %s',
  async (_, fetchStub, isConnected) => {
    global.fetch = fetchStub;
    expect(await getNetworkState()).toMatchObject({ isConnected });
  },
);
