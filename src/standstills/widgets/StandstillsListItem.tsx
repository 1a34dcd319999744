import { formatSpanDuration } from '@/intl/model/timeSpans';
import { useIntl } from '@/intl/model/useIntl';
import { ObjectAssignmentListElementConnected } from '@/objects/widgets/ObjectAssignmentListElementConnected';
import { ClockIcon } from '@/ui/icons/ClockIcon';
import { StyledListItem } from '@/ui/lists/StyledListItem';
import { StyledListItemBodyRow } from '@/ui/lists/StyledListItemBodyRow';
import { StyledListItemTitle } from '@/ui/lists/StyledListItemTitle';
import type { Standstill } from '@/vocabulary/standstills';
import { formatStandstillTitle } from '../model/formatStandstill';
import { StandstillCircleIcon } from './StandstillCircleIcon';

interface StandstillsListItemProps {
  isLast: boolean;
  onSelectionChange: (standstillId: string) => void;
  searchTerm: string;
  standstill: Standstill;
}

export function StandstillsListItem({
  searchTerm,
  standstill,
  ...props
}: StandstillsListItemProps) {
  const { localize } = useIntl();
  const title = localize(formatStandstillTitle, standstill);
  const duration = localize(formatSpanDuration, standstill, '');
  return (
    <StyledListItem
      {...props}
      onSelectionChangeProperty={standstill.standstillId ?? ''}
      renderBody={() => (
        <>
          {title ? (
            <StyledListItemTitle searchTerm={searchTerm}>{title}</StyledListItemTitle>
          ) : null}
          {duration ? (
            <StyledListItemBodyRow
              icon={<ClockIcon />}
              numberOfLines={2}
              searchTerm={searchTerm}
              text={duration}
            />
          ) : null}
          <ObjectAssignmentListElementConnected
            objectId={standstill.objectId}
            searchTerm={searchTerm}
          />
        </>
      )}
      renderFigure={() => <StandstillCircleIcon />}
      testId="standstills-list-item"
    />
  );
}
