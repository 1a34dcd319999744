/** The part of expo-sqlite that the app uses, backed by Node's SQLite in memory. */
export async function openDatabaseAsync() {
  const { DatabaseSync } = process.getBuiltinModule('node:sqlite');
  const database = new DatabaseSync(':memory:');
  return {
    execAsync: async (source: string) => database.exec(source),
    runAsync: async (source: string, ...values: string[]) =>
      database.prepare(source).run(...values),
    getAllAsync: async (source: string, ...values: string[]) =>
      database.prepare(source).all(...values),
    withTransactionAsync: async (task: () => Promise<void>) => {
      database.exec('BEGIN');
      try {
        await task();
        database.exec('COMMIT');
      } catch (error) {
        database.exec('ROLLBACK');
        throw error;
      }
    },
  };
}
