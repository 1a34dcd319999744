import { useSelector } from 'react-redux';
import { type Family, type FamilyRoute, getFamilyRoute } from '../model/families';
import { selectNavigationModuleName } from '../state/navigation';

/** The family's route in the current module. If it is `undefined`, hide the control that opens it. */
export function useFamilyRoute<Name extends Family>(family: Name): FamilyRoute<Name> | undefined {
  return getFamilyRoute(family, useSelector(selectNavigationModuleName));
}
