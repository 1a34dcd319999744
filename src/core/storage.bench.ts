import { objectDatabaseAdapter } from '@/platform/objectDatabase';
import type { BenchmarkFile } from './benchmark';

const measureStorage: BenchmarkFile = async ({ answer, compare }) => {
  const data = Object.fromEntries(Object.entries(JSON.parse(answer)));
  const objects = { fetchState: 'idle', data };
  await objectDatabaseAdapter.setItem('benchmark', { objects });
  const reading = await compare('Saved fleet read back from the device', 1.5, () =>
    objectDatabaseAdapter.getItem('benchmark'),
  );
  await objectDatabaseAdapter.removeItem('benchmark');
  return [reading];
};

export default measureStorage;
