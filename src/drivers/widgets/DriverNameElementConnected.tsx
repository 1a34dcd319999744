/*
 * Shows a driver's name as a labelled card row, and defines the props that the phone row shares.
 */
import { DriversIcon } from '@/ui/icons/DriversIcon';
import { LabelledCardRow } from '@/ui/layout/LabelledCardRow';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { formatDriverName } from '../model/formatDriver';
import { useDriver } from './useDriver';

export interface DriverElementProps {
  /**
   * May be missing, so callers can pass the result of a failed lookup. The row is rendered all the
   * same.
   */
  driverId: string | null | undefined;
  showSeparator?: boolean;
}

export function DriverNameElementConnected({ driverId, showSeparator }: DriverElementProps) {
  const driver = useDriver(driverId);
  return (
    <LabelledCardRow Icon={DriversIcon} labelKey="cvl_name" showSeparator={showSeparator}>
      <StyledCardRowText>{formatDriverName(driver)}</StyledCardRowText>
    </LabelledCardRow>
  );
}
