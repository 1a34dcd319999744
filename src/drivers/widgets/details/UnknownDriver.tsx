import { DriversIcon } from '@/ui/icons/DriversIcon';
import { EmptyState } from '@/ui/layout/EmptyState';
import { StyledTabContent } from '@/ui/layout/StyledTabContent';

export const UnknownDriver = ({ testId }: { testId?: string }) => (
  <StyledTabContent testId={testId}>
    <EmptyState icon={DriversIcon} textKey="cvl_driver-unknown" />
  </StyledTabContent>
);
