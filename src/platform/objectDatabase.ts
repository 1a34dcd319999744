import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';
import { ObjectDatabaseAdapter, type SliceTable } from './objectDatabaseAdapter';

const SCHEMA = `
  PRAGMA journal_mode = WAL;
  CREATE TABLE IF NOT EXISTS slices (
    key TEXT NOT NULL,
    slice TEXT NOT NULL,
    part INTEGER NOT NULL,
    json TEXT NOT NULL,
    PRIMARY KEY (key, slice, part)
  );
`;

let opening: Promise<SQLiteDatabase> | undefined;
let lastWrite: Promise<void> = Promise.resolve();

async function openDatabase(): Promise<SQLiteDatabase> {
  const database = await openDatabaseAsync('cache.db');
  await database.execAsync(SCHEMA);
  return database;
}

function getDatabase(): Promise<SQLiteDatabase> {
  opening ??= openDatabase().catch((error) => {
    opening = undefined;
    throw error;
  });
  return opening;
}

/** A connection allows only one transaction at a time, so writes to all keys are serialised. */
function transact(task: (database: SQLiteDatabase) => Promise<void>): Promise<void> {
  const write = lastWrite.then(async () => {
    const database = await getDatabase();
    await database.withTransactionAsync(() => task(database));
  });
  lastWrite = write.catch(() => undefined);
  return write;
}

const table: SliceTable = {
  async open() {
    await getDatabase();
  },

  async read(key, onPart) {
    const database = await getDatabase();
    const rows = await database.getAllAsync<{ slice: string; json: string }>(
      'SELECT slice, json FROM slices WHERE key = ? ORDER BY slice, part',
      key,
    );
    for (const { slice, json } of rows) onPart(slice, json);
  },

  write: (key, changed, names) =>
    transact(async (database) => {
      const unchanged = names.filter((name) => !changed.has(name));
      await database.runAsync(
        'DELETE FROM slices WHERE key = ? AND slice NOT IN (SELECT value FROM json_each(?))',
        key,
        JSON.stringify(unchanged),
      );
      for (const [slice, chunks] of changed) {
        for (const [part, json] of chunks.entries()) {
          await database.runAsync('INSERT INTO slices VALUES (?, ?, ?, ?)', key, slice, part, json);
        }
      }
    }),

  remove: (key) =>
    transact(async (database) => {
      // "0" follows "/".
      await database.runAsync(
        'DELETE FROM slices WHERE key = ? OR (key > ? AND key < ?)',
        key,
        `${key}/`,
        `${key}0`,
      );
    }),
};

export const objectDatabaseAdapter = new ObjectDatabaseAdapter(table);
