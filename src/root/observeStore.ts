import type { Store } from 'redux';
import type { State } from '@/core/types';

/** Tells each new value that the selector yields, the present one at once; returns the way to end it. */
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
