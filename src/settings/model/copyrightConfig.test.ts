import { dependencies } from '../../../package.json';
import lock from '../../../package-lock.json';
import { copyrightConfig } from './copyrightConfig';

test('the licences are those of the packages that are installed', () => {
  const installed = new Set(
    Object.entries(lock.packages).map(
      ([path, { version }]) => `${path.split('node_modules/').at(-1)} ${version}`,
    ),
  );
  const listed = copyrightConfig.map(({ packageName }) => packageName);
  // Otherwise `node scripts/licences.mjs` writes the list anew.
  expect(copyrightConfig.filter(({ id }) => !installed.has(id))).toEqual([]);
  expect(Object.keys(dependencies).filter((name) => !listed.includes(name))).toEqual([]);
  expect(copyrightConfig.filter(({ license }) => license.length < 100)).toEqual([]);
});
