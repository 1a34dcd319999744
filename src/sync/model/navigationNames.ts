import type { ModuleName, RouteName } from '@/navigation/model/names';

// Types `poll` and `live` in `defineResource`, which cannot import from `navigation/`.
declare module '@/server/state/defineResource' {
  interface NavigationNames {
    module: ModuleName;
    route: RouteName;
  }
}
