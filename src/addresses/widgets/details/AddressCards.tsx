import { useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { usePlaceControls } from '@/map/widgets/usePlaceControls';
import { AddressGroupsIcon } from '@/ui/icons/AddressGroupsIcon';
import { AddressIcon } from '@/ui/icons/AddressIcon';
import { MapSearchIcon } from '@/ui/icons/MapSearchIcon';
import { LabelledCardRow } from '@/ui/layout/LabelledCardRow';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { StyledSplitCardContainer } from '@/ui/layout/StyledSplitCardContainer';
import { TitledCard } from '@/ui/layout/TitledCard';
import { type Address, getAddressAddressId } from '../../model/addresses';
import {
  formatAddress,
  formatAddressName,
  formatAddressPosition,
  formatAddressRadius,
  formatAddressVisible,
} from '../../model/formatAddress';
import { createSelectAddressGroupIdsByAddressId } from '../../state/groupedAddresses';
import { AddressGroupTags } from '../AddressGroupTags';

export function AddressDetailsCard({ address }: { address: Address }) {
  return (
    <TitledCard testId="address-details-card" titleKey="cvl_address">
      <LabelledCardRow Icon={AddressIcon} labelKey="cvl_name">
        <StyledCardRowText numberOfLines={null}>{formatAddressName(address)}</StyledCardRowText>
      </LabelledCardRow>
      <LabelledCardRow labelKey="mdx_number" showSeparator>
        <StyledCardRowText numberOfLines={null}>{address.number}</StyledCardRowText>
      </LabelledCardRow>
      <LabelledCardRow labelKey="cvl_additional_information" showSeparator>
        <StyledCardRowText numberOfLines={null}>{address.info}</StyledCardRowText>
      </LabelledCardRow>
    </TitledCard>
  );
}

export function AddressLocationCard({ address }: { address: Address }) {
  const { localize } = useIntl();
  const controls = usePlaceControls('address', {
    addressId: getAddressAddressId(address),
    description: localize(formatAddress, address),
    position: address.position,
  });
  return (
    <TitledCard testId="address-location-card" titleKey="mdx_location">
      <LabelledCardRow controls={controls} Icon={MapSearchIcon} labelKey="mdx_location">
        <StyledCardRowText numberOfLines={null}>
          {localize(formatAddress, address, false)}
        </StyledCardRowText>
      </LabelledCardRow>
      <LabelledCardRow labelKey="cvl_coordinates" showSeparator>
        <StyledCardRowText>{localize(formatAddressPosition, address)}</StyledCardRowText>
      </LabelledCardRow>
      <StyledSplitCardContainer showSeparator>
        <LabelledCardRow labelKey="cvl_address_radius">
          <StyledCardRowText>{localize(formatAddressRadius, address)}</StyledCardRowText>
        </LabelledCardRow>
        <LabelledCardRow labelKey="cvl_addresses_display_in_map">
          <StyledCardRowText>{localize(formatAddressVisible, address)}</StyledCardRowText>
        </LabelledCardRow>
      </StyledSplitCardContainer>
    </TitledCard>
  );
}

export function AddressGroupsCard({ addressId }: { addressId: string }) {
  const groupIds = useSelector(createSelectAddressGroupIdsByAddressId(addressId));
  return (
    <TitledCard testId="address-groups-card" titleKey="mdx_groups">
      <LabelledCardRow Icon={AddressGroupsIcon}>
        <AddressGroupTags groupIds={groupIds} />
      </LabelledCardRow>
    </TitledCard>
  );
}
