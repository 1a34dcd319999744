import { runInThisContext } from 'node:vm';

/** Jest gives tests a copy of `process.env`, but only the original sets the time zone. */
export const setTimeZone = (name = 'UTC'): unknown =>
  runInThisContext(`process.env.TZ = '${name}'`);

afterAll(() => setTimeZone(process.env.TZ));
