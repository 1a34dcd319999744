/*
 * Shows a driver's personal details as one card. Name and phone are components that look up the
 * driver by id themselves, while the other rows are formatted here from the driver read in this
 * component. The citizen service number appears only when the Dutch logbook setting is on.
 */
import { useSelector } from 'react-redux';
import { getDutchLogbookEnabled } from '@/account/model/settings';
import { selectSettingsData } from '@/account/state/settings';
import { LabelledCardRow } from '@/ui/layout/LabelledCardRow';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { TitledCard } from '@/ui/layout/TitledCard';
import {
  formatDriverCitizenServiceNumber,
  formatDriverCompany,
  formatDriverDescription,
  formatDriverNumber,
} from '../../model/formatDriver';
import { DriverMobilePhoneElementConnected } from '../DriverMobilePhoneElementConnected';
import { DriverNameElementConnected } from '../DriverNameElementConnected';
import { useDriver } from '../useDriver';

/**
 * A plain function rather than a component, and one call is conditional, so it must not use hooks.
 * Leaving out `numberOfLines` passes undefined, which is distinct from the explicit null that the
 * additional information row uses.
 */
const renderRow = (labelKey: string, text: string, numberOfLines?: null) => (
  <LabelledCardRow labelKey={labelKey} showSeparator>
    <StyledCardRowText numberOfLines={numberOfLines}>{text}</StyledCardRowText>
  </LabelledCardRow>
);

export function DriverDetailsCard({ driverId }: { driverId: string }) {
  const driver = useDriver(driverId);
  const isDutchLogbookEnabled = getDutchLogbookEnabled(useSelector(selectSettingsData));
  return (
    <TitledCard testId="driver-details-card" titleKey="cvl_driver">
      <DriverNameElementConnected driverId={driverId} />
      <DriverMobilePhoneElementConnected driverId={driverId} showSeparator />
      {renderRow('mdx_number', formatDriverNumber(driver))}
      {renderRow('cvl_driver_details_company', formatDriverCompany(driver))}
      {isDutchLogbookEnabled &&
        renderRow('cvl_citizen_service_number', formatDriverCitizenServiceNumber(driver))}
      {renderRow('cvl_additional_information', formatDriverDescription(driver), null)}
    </TitledCard>
  );
}
