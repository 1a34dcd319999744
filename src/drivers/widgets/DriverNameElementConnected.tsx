import { DriversIcon } from '@/ui/icons/DriversIcon';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { formatDriverName } from '../model/formatDriver';
import { DriverCardRow } from './details/DriverCardRow';
import { useDriver } from './useDriver';

export interface DriverElementProps {
  driverId: string | null | undefined;
  showSeparator?: boolean;
}

export function DriverNameElementConnected({ driverId, showSeparator }: DriverElementProps) {
  const driver = useDriver(driverId);
  return (
    <DriverCardRow Icon={DriversIcon} labelKey="cvl_name" showSeparator={showSeparator}>
      <StyledCardRowText>{formatDriverName(driver)}</StyledCardRowText>
    </DriverCardRow>
  );
}
