import { logger } from '@/core/logger';
import {
  debugToFileName,
  forgetDebugLogs,
  isDebugToFileEnabled,
  readDebugLines,
  toggleDebugToFile,
  writeLogToDebugFile,
} from './debugLog';
import * as files from './files';

jest.mock('./files', () => ({
  __esModule: true,
  ...jest.requireActual('./files.web'),
}));

const readMessages = async () => (await readDebugLines()).map((line) => line.split('Z: ')[1]);

beforeEach(forgetDebugLogs);

it('writes redacted log lines only while logging is on', async () => {
  logger.log('before');
  await toggleDebugToFile(true);
  logger.warn('Auth: Failed', { status: 401, password: 'secret' }, 7);
  logger.info(
    'Live channel: https://host/?authToken=eyJhbGciOiJ9.eyJzdWIiOjF9.x-y_z&transport=websocket',
  );
  await writeLogToDebugFile('%c action', 'font-weight: bold', 'auth/FETCH');
  expect(await readMessages()).toEqual([
    '%c action auth/FETCH',
    'Live channel: https://host/?authToken=***&transport=websocket',
    'Auth: Failed {"status":401,"password":"***"}',
  ]);

  await toggleDebugToFile(false);
  logger.log('after');
  expect(await isDebugToFileEnabled()).toBe(false);
  expect(await readDebugLines()).toEqual([]);
});

it('rotates a full file and deletes the archive when logging is turned off', async () => {
  await toggleDebugToFile(true);
  jest.spyOn(files, 'fileInfo').mockResolvedValueOnce({ size: 52_428_801 });
  await writeLogToDebugFile('the last line of the full file');
  await writeLogToDebugFile('the first line of the next');

  expect(await readMessages()).toEqual(['the first line of the next']);
  expect(await files.listFiles()).toEqual([
    expect.stringMatching(/^debug\.txt\.\d{8}_\d{6}$/),
    debugToFileName,
  ]);

  await toggleDebugToFile(false);
  expect(await files.listFiles()).toEqual([]);
});
