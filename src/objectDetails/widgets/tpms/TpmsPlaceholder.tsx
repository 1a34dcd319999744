import type { LoadStatus } from '@/core/resource/loadStatus';
import { StyledLoadingIndicator } from '@/ui/controls/StyledLoadingIndicator';
import { TpmsIcon } from '@/ui/icons/TpmsIcon';
import { EmptyState } from '@/ui/layout/EmptyState';
import { LoadFailure } from '@/ui/layout/LoadFailure';

/** Says why there is nothing to draw. */
export function TpmsPlaceholder({ onRetry, status }: { onRetry: () => void; status: LoadStatus }) {
  if (status === 'loading') return <StyledLoadingIndicator />;
  if (status === 'failed') return <LoadFailure onRetry={onRetry} />;
  return <EmptyState icon={TpmsIcon} textKey="cvl_tpms_no_data" />;
}
