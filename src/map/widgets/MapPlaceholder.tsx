import type { LoadStatus } from '@/core/resource/loadStatus';
import { StyledLoadingIndicator } from '@/ui/controls/StyledLoadingIndicator';
import { LoadFailure } from '@/ui/layout/LoadFailure';
import { NoPositionIndicator } from './NoPositionIndicator';

interface MapPlaceholderProps {
  onRetry: () => void;
  status: LoadStatus;
}

/** Stands in for a map whose content is loading, has failed to load or has no position. */
export function MapPlaceholder({ onRetry, status }: MapPlaceholderProps) {
  if (status === 'loading') return <StyledLoadingIndicator />;
  return status === 'failed' ? <LoadFailure onRetry={onRetry} /> : <NoPositionIndicator />;
}
