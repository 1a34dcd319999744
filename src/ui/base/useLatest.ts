import { type RefObject, useInsertionEffect, useRef } from 'react';

/** A ref to the value from the latest render, for timers and listeners that outlive a render. */
export function useLatest<Value>(value: Value): RefObject<Value> {
  const latest = useRef(value);
  useInsertionEffect(() => {
    latest.current = value;
  });
  return latest;
}
