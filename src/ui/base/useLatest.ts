import { type RefObject, useInsertionEffect, useRef } from 'react';

/** What the latest drawing was given, for timers and listeners that outlive the one they began in. */
export function useLatest<Value>(value: Value): RefObject<Value> {
  const latest = useRef(value);
  useInsertionEffect(() => {
    latest.current = value;
  });
  return latest;
}
