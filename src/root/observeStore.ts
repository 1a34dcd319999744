import type { Store } from 'redux';
import type { State } from '@/core/types';

/** Calls `onChange` with the current value and each new one. Returns an unsubscribe function. */
export function observeStore<Value>(
  store: Pick<Store<State>, 'getState' | 'subscribe'>,
  selector: (state: State) => Value,
  onChange: (value: Value) => void,
): () => void {
  let last: Value | undefined;
  const check = () => {
    const value = selector(store.getState());
    if (value === last) return;
    last = value;
    onChange(value);
  };
  const unsubscribe = store.subscribe(check);
  check();
  return unsubscribe;
}
