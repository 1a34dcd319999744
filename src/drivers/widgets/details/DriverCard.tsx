/*
 * Wraps content in a card with a translated header, above whatever children the caller passes.
 */
import type { ReactNode } from 'react';
import { useIntl } from '@/intl/model/useIntl';
import { StyledCard } from '@/ui/layout/StyledCard';
import { StyledCardHeader } from '@/ui/layout/StyledCardHeader';

interface DriverCardProps {
  children: ReactNode;
  testId: string;
  /**
   * A translation key, not the text to display.
   */
  titleKey: string;
}

export function DriverCard({ children, testId, titleKey }: DriverCardProps) {
  const { translate } = useIntl();
  return (
    <StyledCard testId={testId}>
      <StyledCardHeader>{translate(titleKey)}</StyledCardHeader>
      {children}
    </StyledCard>
  );
}
