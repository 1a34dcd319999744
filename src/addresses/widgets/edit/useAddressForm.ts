import { useRoute } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { getModuleNameFromRouteName } from '@/navigation/model/names';
import {
  type AddressEditData,
  type AddressValues,
  applyGroupChanges,
} from '../../model/addressForm';
import {
  type AddressDraft,
  changeAddressEdit,
  selectAddressDraft,
  toggleAddressEditGroup,
} from '../../state/addressEdit';
import { addressesResource, createSelectAddressByAddressId } from '../../state/addresses';
import { createSelectAddressGroupIdsByAddressId } from '../../state/groupedAddresses';

const NO_DRAFT: AddressDraft = { data: {}, formId: '', groupChanges: {} };

/** The address being edited in this screen's module, for the form and its sub-screens. */
export function useAddressForm() {
  const dispatch = useDispatch();
  const host = getModuleNameFromRouteName(useRoute().name);
  const draft = useSelector((state: State) => selectAddressDraft(state, host) ?? NO_DRAFT);
  const { addressId = '', data, formId, groupChanges } = draft;
  const stored = useSelector(createSelectAddressByAddressId(addressId));
  const storedGroupIds = useSelector(createSelectAddressGroupIdsByAddressId(addressId));
  const status = useSelector(addressesResource.selectStatus);
  const values: AddressValues = { ...stored, ...data };
  return {
    change: (fields: AddressEditData) => dispatch(changeAddressEdit(formId, fields)),
    draft,
    groupIds: applyGroupChanges(storedGroupIds, groupChanges),
    host,
    /** Another user has deleted the address. */
    isGone: addressId !== '' && !stored && status === 'loaded',
    status,
    stored,
    toggleGroup: (groupId: string) =>
      dispatch(
        toggleAddressEditGroup(formId, { groupId, isStored: storedGroupIds.includes(groupId) }),
      ),
    values,
  };
}
