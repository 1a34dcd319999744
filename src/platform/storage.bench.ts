import type { BenchmarkFile } from '@/core/benchmark';
import { objectDatabaseAdapter } from './objectDatabase';

const measureStorage: BenchmarkFile = async ({ response, compare }) => {
  const data = Object.fromEntries(Object.entries(JSON.parse(response)));
  const objects = { fetchState: 'idle', data };
  await objectDatabaseAdapter.setItem('benchmark', { objects });
  const reading = await compare('Saved fleet read back from the device', 1.5, () =>
    objectDatabaseAdapter.getItem('benchmark'),
  );
  await objectDatabaseAdapter.removeItem('benchmark');
  return [reading];
};

export default measureStorage;
