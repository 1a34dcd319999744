/*
 * Signs in, searches what the page has stored for tokens and reloads to see that the session
 * lasts. The search covers local and session storage, cookies and the IndexedDB databases.
 */
import type { Page } from '@playwright/test';
import { expect, signIn, test } from './support/journey.ts';

/** All that the page keeps on the device, as text: a token begins with "eyJ". */
const readDevice = (page: Page): Promise<string> =>
  page.evaluate(async () => {
    const read = <Result>(request: IDBRequest<Result>) =>
      new Promise<Result>((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
      });
    const kept: unknown[] = [{ ...localStorage }, { ...sessionStorage }, document.cookie];
    for (const { name = '' } of await indexedDB.databases()) {
      const database = await read(indexedDB.open(name));
      // Reads each store in a transaction of its own, which is read-only by default.
      for (const store of database.objectStoreNames) {
        kept.push(await read(database.transaction(store).objectStore(store).getAll()));
      }
      // An open connection could block the app from upgrading or deleting the database.
      database.close();
    }
    return JSON.stringify(kept);
  });

test('a signed-in user stays so over a restart, and no token lies open on the device', async ({
  openApp,
}) => {
  const page = await openApp();
  await signIn(page);
  // Finding the user first proves that something was saved and that the search sees it; only then
  // does the absence of a token mean anything.
  await expect.poll(() => readDevice(page)).toContain('anna');
  expect(await readDevice(page)).not.toContain('eyJ');

  await page.reload();
  await expect(page.getByTestId('tab-bar')).toBeVisible();
  await expect(page.getByTestId('input_login_password')).toHaveCount(0);
});
