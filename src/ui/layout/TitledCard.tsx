import type { ReactNode } from 'react';
import { useIntl } from '@/intl/model/useIntl';
import { StyledCard } from './StyledCard';
import { StyledCardHeader } from './StyledCardHeader';

interface TitledCardProps {
  children: ReactNode;
  testId: string;
  titleKey: string;
}

export function TitledCard({ children, testId, titleKey }: TitledCardProps) {
  const { translate } = useIntl();
  return (
    <StyledCard testId={testId}>
      <StyledCardHeader>{translate(titleKey)}</StyledCardHeader>
      {children}
    </StyledCard>
  );
}
