import { NoPositionIndicator } from '@/map/widgets/NoPositionIndicator';
import type { LoadStatus } from '@/server/state/defineResource';
import { StyledLoadingIndicator } from '@/ui/controls/StyledLoadingIndicator';
import { LoadFailure } from '@/ui/layout/LoadFailure';

interface TrackPlaceholderProps {
  onRetry: () => void;
  status: LoadStatus;
}

/** Stands in for a map that has no line to show. */
export function TrackPlaceholder({ onRetry, status }: TrackPlaceholderProps) {
  if (status === 'loading') return <StyledLoadingIndicator />;
  return status === 'failed' ? <LoadFailure onRetry={onRetry} /> : <NoPositionIndicator />;
}
