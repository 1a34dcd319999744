import { useIntl } from '@/intl/model/useIntl';
import { StyledButton } from '@/ui/controls/StyledButton';
import { CloudOffIcon } from '@/ui/icons/CloudOffIcon';
import { EmptyStateWithAction } from './EmptyStateWithAction';

/** Shown in place of data that could not be loaded, which must never read as "nothing found". */
export function LoadFailure({ onRetry }: { onRetry?: () => void }) {
  const { translate } = useIntl();
  return (
    <EmptyStateWithAction
      icon={CloudOffIcon}
      testId="load-failure"
      textKey="cvl_service_unavailable"
    >
      {onRetry && (
        <StyledButton onPress={() => onRetry()} testId="button-try-again">
          {translate('cvl_try_again')}
        </StyledButton>
      )}
    </EmptyStateWithAction>
  );
}
