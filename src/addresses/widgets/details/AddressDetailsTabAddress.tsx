import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectHasViewAddressGroupControlFlag } from '@/account/state/permissions';
import { MapWithDetails } from '@/map/widgets/MapWithDetails';
import { AddressMarkerConnected } from '@/map/widgets/markers/AddressMarkerConnected';
import { AddressMarkerRadiusConnected } from '@/map/widgets/markers/AddressMarkerRadiusConnected';
import { useResources } from '@/sync/widgets/useResources';
import { StyledTabContent } from '@/ui/layout/StyledTabContent';
import { getPositionString } from '@/vocabulary/positions';
import { createSelectAddressByAddressId, requestAddressByAddressId } from '../../state/addresses';
import { addressGroupAddressesResource } from '../../state/addressGroupAddresses';
import { addressGroupsResource } from '../../state/addressGroups';
import { AddressDetailsCard, AddressGroupsCard, AddressLocationCard } from './AddressCards';
import { AddressContactCard } from './AddressContactCard';
import { AddressDetailsButtonBarConnected } from './AddressDetailsButtonBarConnected';

interface AddressDetailsTabAddressProps {
  addressId: string;
  showMap: boolean;
}

const MAP_HEIGHT = 200;

export function AddressDetailsTabAddress({ addressId, showMap }: AddressDetailsTabAddressProps) {
  const dispatch = useDispatch();
  const address = useSelector(createSelectAddressByAddressId(addressId));
  const canViewGroups = useSelector(selectHasViewAddressGroupControlFlag);
  useEffect(() => {
    dispatch(requestAddressByAddressId(addressId));
  }, [addressId, dispatch]);
  useResources(canViewGroups ? [addressGroupAddressesResource, addressGroupsResource] : []);
  if (!address) return null;

  const cards = (
    <>
      <AddressDetailsCard address={address} />
      <AddressLocationCard address={address} />
      <AddressContactCard address={address} />
      {canViewGroups && <AddressGroupsCard addressId={addressId} />}
    </>
  );
  const buttonBar = <AddressDetailsButtonBarConnected addressId={addressId} />;
  return showMap ? (
    <MapWithDetails
      details={cards}
      fitToPositions={[address.position]}
      footer={buttonBar}
      key={getPositionString(address.position)}
      mapHeight={MAP_HEIGHT}
    >
      <AddressMarkerConnected addressId={addressId} useNativeCallout />
      <AddressMarkerRadiusConnected addressId={addressId} />
    </MapWithDetails>
  ) : (
    <>
      <StyledTabContent isScrollView>{cards}</StyledTabContent>
      {buttonBar}
    </>
  );
}
