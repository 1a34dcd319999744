import { sanitizeLastModified } from './times';

test.each([1e308, -1e16, '9'.repeat(20)])(
  '%s is not a valid time, because a Date cannot hold it',
  (time) => {
    expect(sanitizeLastModified(time)).toBeNull();
  },
);
