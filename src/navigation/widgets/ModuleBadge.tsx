import { useSelector } from 'react-redux';
import { isNumber } from '@/core/numbers';
import type { State } from '@/core/types';
import { DriverRdtInfringementIcon } from '@/drivers/widgets/DriverRdtInfringementIcon';
import { NAVIGATOR_MODULE_NAMES } from '../model/names';
import { selectModuleBadge } from '../state/badges';
import { StyledCircleBadge } from './StyledCircleBadge';

/** Says that something waits for the user in a module; nothing while nothing does. */
export function ModuleBadge({ moduleName }: { moduleName: string }) {
  const badge = useSelector((state: State) => selectModuleBadge(state, moduleName));
  if (!badge) return null;
  return isNumber(badge) ? (
    <StyledCircleBadge
      number={badge}
      showNumber={moduleName !== NAVIGATOR_MODULE_NAMES.MORE_MODULE}
    />
  ) : (
    <DriverRdtInfringementIcon infringementLevelType={badge} />
  );
}
