import { NoPositionIcon } from '@/ui/icons/NoPositionIcon';
import { EmptyState } from '@/ui/layout/EmptyState';

/** Stands in for a map. `text` is a translation key. */
export const NoPositionIndicator = ({ text = 'mdx_position_unavailable' }: { text?: string }) => (
  <EmptyState icon={NoPositionIcon} textKey={text} />
);
