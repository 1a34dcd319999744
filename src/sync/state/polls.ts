import type { State } from '@/core/types';
import {
  selectNavigationModuleName,
  selectNavigationRouteName,
} from '@/navigation/state/navigation';
import type { Resource } from '@/server/state/defineResource';

export const isPolled = (state: State, { poll }: Resource): boolean =>
  Boolean(
    poll?.modules?.some((name) => name === selectNavigationModuleName(state)) ||
      poll?.routes?.some((name) => name === selectNavigationRouteName(state)),
  );
