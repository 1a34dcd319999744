import { expect, type Page } from '@playwright/test';

/** Runs in the page. */
async function dumpStorage(): Promise<string> {
  const read = <Result>(request: IDBRequest<Result>) =>
    new Promise<Result>((resolve, reject) => {
      request.onsuccess = () => resolve(request.result);
      request.onerror = () => reject(request.error);
    });
  const kept: unknown[] = [{ ...localStorage }, { ...sessionStorage }, document.cookie];
  for (const { name = '' } of await indexedDB.databases()) {
    const database = await read(indexedDB.open(name));
    for (const store of database.objectStoreNames) {
      kept.push(await read(database.transaction(store).objectStore(store).getAll()));
    }
    database.close();
  }
  return JSON.stringify(kept);
}

/** Returns all browser storage as a string. Retries a read that a reload interrupts. */
export async function readStorage(page: Page): Promise<string> {
  let dump = '';
  await expect(async () => {
    dump = await page.evaluate(dumpStorage);
  }).toPass({ timeout: 10_000 });
  return dump;
}
