import { useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { getTab } from '../model/tabs';
import { selectModuleBadgeCount } from '../state/badges';
import { StyledCircleBadge } from './StyledCircleBadge';

export function ModuleBadge({ moduleName }: { moduleName: string }) {
  const count = useSelector((state: State) => selectModuleBadgeCount(state, moduleName));
  if (!count) return null;
  const Badge = getTab(moduleName)?.Badge;
  return Badge ? <Badge /> : <StyledCircleBadge number={count} />;
}
