/*
 * Runs the lite-account saga in a feature store with a mocked `fetch` and checks that rehydration
 * replaces the cached flags with the ones the service now sends.
 */
import { userStateIsRehydrated } from '@/core/state/app';
import { createFeatureStore } from '@/testing/testFeature';
import { createResponse } from '@/testing/testService';
import { controlFlagsResource, receiveControlFlags } from '../state/controlFlags';
import { selectHasLiteControlFlag } from '../state/permissions';
import { controlFlagLiteSaga } from './controlFlags';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a lite account that was upgraded since the last run gets the app', async () => {
  const store = createFeatureStore([controlFlagsResource], controlFlagLiteSaga);
  store.dispatch(receiveControlFlags({ controlFlags: ['LITE'] }));
  global.fetch = jest.fn(async () => createResponse({ body: { controlFlags: ['map'] } }));
  store.dispatch(userStateIsRehydrated());
  // Advancing by zero milliseconds lets the pending promises settle, so the reply is in the store
  // before the assertion.
  await jest.advanceTimersByTimeAsync(0);
  expect(selectHasLiteControlFlag(store.getState())).toBe(false);
});
