import { useIntl } from '@/intl/model/useIntl';
import { StyledButton } from '@/ui/controls/StyledButton';
import { VehicleIcon } from '@/ui/icons/VehicleIcon';
import { EmptyStateWithAction } from '@/ui/layout/EmptyStateWithAction';

/** The empty list of a loaded fleet. Pass `onReset` if a filter or search hides its objects. */
export function NoObjects({ onReset }: { onReset?: () => void }) {
  const { translate } = useIntl();
  return (
    <EmptyStateWithAction icon={VehicleIcon} textKey="cvl_no_vehicles">
      {onReset && (
        <StyledButton onPress={onReset} testId="objects-list-reset">
          {translate('mdx_reset')}
        </StyledButton>
      )}
    </EmptyStateWithAction>
  );
}
