import type { Benchmark } from '@/core/benchmark';
import type { PrepareSearch } from '@/core/listSearch';
import type { State } from '@/core/types';

interface SearchBenchmarks {
  /** The field's contents after each measured keystroke. The term before it is one shorter. */
  readonly keystrokes: readonly string[];
  readonly name: string;
  /** Returns the state with the whole list on screen. */
  readonly openList: (response: string) => State;
  readonly prepareSearch: PrepareSearch;
  /** Returns the listed rows. */
  readonly search: (state: State, searchTerm: string) => unknown;
}

/** One line for the work that a search field starts when it gets focus, and one per keystroke. */
export function createSearchBenchmarks(options: SearchBenchmarks): Benchmark[] {
  const { keystrokes, name, openList, prepareSearch, search } = options;
  const focus = (state: State) => prepareSearch(state, Number.POSITIVE_INFINITY);
  function open(response: string): State {
    // An empty state clears what the previous round has cached.
    focus({});
    const state = openList(response);
    search(state, '');
    return state;
  }
  return [
    {
      name: `${name}: preparing the search on focus, all slices together`,
      goals: {},
      prepare(response) {
        const state = open(response);
        return () => focus(state);
      },
    },
    ...keystrokes.map(
      (term): Benchmark => ({
        name: `${name}: keystroke from "${term.slice(0, -1)}" to "${term}"`,
        goals: { warm: 0.1, jitless: 0.1 },
        prepare(response) {
          const state = open(response);
          focus(state);
          search(state, term.slice(0, -1));
          return () => search(state, term);
        },
      }),
    ),
  ];
}
