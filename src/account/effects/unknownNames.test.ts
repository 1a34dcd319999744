/*
 * Sends flags and settings to a store that runs the saga, then compares the collected log output
 * with the expected warnings.
 */
import { addLogSink } from '@/core/logger';
import { createActions } from '@/core/resource/actions';
import { createFeatureStore } from '@/testing/testFeature';
import { controlFlagsResource } from '../state/controlFlags';
import { settingsResource } from '../state/settings';
import { unknownNamesSaga } from './unknownNames';

test('logs the permissions and settings that the app does not know', () => {
  const lines: unknown[] = [];
  const removeSink = addLogSink((_level, parts) => lines.push(...parts));
  const store = createFeatureStore([controlFlagsResource, settingsResource], unknownNamesSaga);
  const receive = (resourceName: string, body: unknown) =>
    store.dispatch({ ...createActions({ resourceName }).receive(body) });

  receive('controlFlags', { controlFlags: ['map', 'welcomeWizard', 'teleport', 'fly'] });
  // Names must match exactly: the bare 'Hide' is unknown although 'Hide.Speed' begins with it.
  receive('settings', [{ name: 'Hide.Speed' }, { name: 'TrackingDataHidden' }, { name: 'Hide' }]);
  // An empty reply must log nothing; an extra line would break the exact comparison below.
  receive('controlFlags', null);
  removeSink();

  expect(lines).toEqual([
    'Account: Ignoring unknown rights: teleport, fly',
    'Account: Ignoring unknown settings: Hide',
  ]);
});
