import { useTimedIntl } from '@/intl/model/useTimedIntl';
import { useTheme } from '@/theme/ThemeContext';
import { DrivingTimeIcon } from '@/ui/icons/DrivingTimeIcon';
import { StyledListItemBodyRow } from '@/ui/lists/StyledListItemBodyRow';
import { formatWorkState, type MaybeWorkState } from '../../model/workState';
import { DriverCircleWorkStateIcon } from '../DriverCircleWorkStateIcon';

interface DriverActivityListElementProps {
  searchTerm: string;
  workState: MaybeWorkState;
}

export function DriverActivityListElement({
  searchTerm,
  workState,
}: DriverActivityListElementProps) {
  const { localize } = useTimedIntl();
  const { listItemIconHeight } = useTheme();
  const icon = workState?.workState
    ? { styledIcon: <DriverCircleWorkStateIcon size={listItemIconHeight} workState={workState} /> }
    : { icon: <DrivingTimeIcon /> };
  return (
    <StyledListItemBodyRow
      {...icon}
      searchTerm={searchTerm}
      text={localize(formatWorkState, workState)}
    />
  );
}
