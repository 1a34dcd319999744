import { getNetworkState } from './network.web';

test.each([
  ['reached', async () => new Response(), true],
  ['not reached', async () => Promise.reject(new TypeError()), false],
])(
  'without a network, a service on this machine that is %s decides',
  async (_, answer, isConnected) => {
    global.fetch = answer;
    expect(await getNetworkState()).toMatchObject({ isConnected });
  },
);
