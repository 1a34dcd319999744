import { dependencies } from '../../../package.json';
import lock from '../../../package-lock.json';
import { copyrightConfig } from './copyrightConfig';

test('the licence list matches the installed packages', () => {
  const installed = new Set(
    Object.entries(lock.packages).map(
      ([path, { version }]) => `${path.split('node_modules/').at(-1)} ${version}`,
    ),
  );
  const listed = copyrightConfig.map(({ packageName }) => packageName);
  // If this fails, regenerate the list with `node scripts/licences.mjs`.
  expect(copyrightConfig.filter(({ id }) => !installed.has(id))).toEqual([]);
  expect(Object.keys(dependencies).filter((name) => !listed.includes(name))).toEqual([]);
  expect(copyrightConfig.filter(({ license }) => license.length < 100)).toEqual([]);
});
