import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fork } from 'typed-redux-saga';
import { createFeatureStore } from '@/testing/testFeature';
import { resources } from './resources';
import { sagas } from './sagas';
import { slices } from './slices';

jest.mock('@/platform/storage', () => ({}));

const SRC = join(__dirname, '..');
const files = readdirSync(SRC, { encoding: 'utf8', recursive: true })
  .filter((file) => /\.tsx?$/.test(file) && !/\.(test|bench)\./.test(file))
  .map((file) => file.replaceAll('\\', '/'))
  .filter((file) => !file.startsWith('testing/'));

const getExports = (pattern: RegExp): [string, unknown][] =>
  files
    .filter((file) => pattern.test(file))
    .flatMap((file) => Object.entries(require(join(SRC, file))));

test('every slice and resource is listed once', () => {
  const unlisted = getExports(/\/state\//).filter(
    ([, value]) =>
      Object(value).reducer &&
      Object(value).initialState &&
      !slices.some((slice) => slice === value),
  );
  expect(unlisted.map(([name]) => name)).toEqual([]);
  expect(new Set(slices.map(({ name }) => name)).size).toBe(slices.length);
});

test('every watcher saga is in the root list or called by other code', () => {
  const code = files
    .map((file) =>
      readFileSync(join(SRC, file), 'utf8').replace(/^import [^;]*;|\/\*[\s\S]*?\*\/|\/\/.*/gm, ''),
    )
    .join();
  // Helpers that take arguments may precede their first caller.
  const isWatcher = (saga: unknown) =>
    typeof saga === 'function' &&
    (saga.length === 0 || /\btake(Every|Latest|Leading)?\b/.test(`${saga}`));
  const unused = getExports(/\/effects\/|^root\/(persistence|signOutSteps)\.ts/).filter(
    ([name, saga]) =>
      name.endsWith('Saga') &&
      isWatcher(saga) &&
      code.split(new RegExp(`\\b${name}\\b`)).length < 3,
  );
  expect(unused.map(([name]) => name)).toEqual([]);
});

test('a custom saga handles every kind of request that its resource is sent', async () => {
  jest.useFakeTimers();
  const ignored: string[] = [];
  for (const resource of resources.filter(
    ({ customSaga, permission }) => customSaga && permission?.({}) !== false,
  )) {
    const { poll, refresh, request, schedule } = resource;
    const store = createFeatureStore(
      slices.filter((slice) => slice === resource),
      function* () {
        for (const saga of sagas) yield* fork(saga);
      },
    );
    const options = resource.parameterized ? { query: { limit: 1 } } : undefined;
    for (const action of [request(options), refresh(), ...(poll ? [schedule()] : [])]) {
      const fetchMock = jest.fn(async () => new Response(null, { status: 304 }));
      global.fetch = fetchMock;
      store.dispatch(action);
      await jest.advanceTimersByTimeAsync(0);
      if (fetchMock.mock.calls.length === 0) ignored.push(action.type);
    }
  }
  expect(ignored).toEqual([]);
});
