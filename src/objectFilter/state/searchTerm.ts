import type { State } from '@/core/types';
import { selectMapModuleSearchTerm } from '@/map/state/mapModule';
import { NAVIGATOR_MODULE_NAMES } from '@/navigation/model/names';
import { selectNavigationModuleName } from '@/navigation/state/navigation';
import { selectObjectsModuleSearchTerm } from '@/objects/state/objectsModule';

/** The current module's object search term. Only the map and the objects tab have one. */
export function selectSearchTermByModuleName(state: State): string {
  switch (selectNavigationModuleName(state)) {
    case NAVIGATOR_MODULE_NAMES.MAP_MODULE:
      return selectMapModuleSearchTerm(state);
    case NAVIGATOR_MODULE_NAMES.OBJECTS_MODULE:
      return selectObjectsModuleSearchTerm(state);
    default:
      return '';
  }
}
