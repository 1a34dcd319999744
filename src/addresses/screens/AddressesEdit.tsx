/*
 * Starts a draft for the form in the store and shows the editor once that draft is the current
 * one. The id made here goes into the draft with startAddressEdit and comes back through
 * useAddressForm; comparing the two tells this form's draft from one left by an earlier form.
 */
import { useEffect, useId } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { createSelectLocationByLocationId } from '@/map/state/locations';
import { createSelectPointOnMapByPointOnMapId } from '@/map/state/pointOnMap';
import type { ScreenProps } from '@/navigation/model/params';
import { StyledKeyboardAvoidingView } from '@/ui/controls/StyledKeyboardAvoidingView';
import { getAutofill } from '../model/addressForm';
import { startAddressEdit } from '../state/addressEdit';
import { AddressEditor } from '../widgets/edit/AddressEditor';
import { useAddressForm } from '../widgets/edit/useAddressForm';

/** Edits the given address, or creates one: at a searched or pressed place, or from scratch. */
export default function AddressesEdit({
  addressId,
  locationId,
  pointOnMapId,
}: ScreenProps<'addressEdit'>) {
  const dispatch = useDispatch();
  // A searched location takes precedence over a pressed point. If neither is found, the draft
  // starts with empty data.
  const place = useSelector(
    (state: State) =>
      createSelectLocationByLocationId(locationId)(state) ??
      createSelectPointOnMapByPointOnMapId(pointOnMapId)(state),
  );
  const formId = useId();
  const { draft, host } = useAddressForm();
  const isStarted = draft.formId === formId;

  useEffect(() => {
    // A place that arrives after the start is ignored, so it cannot overwrite what the user has
    // typed.
    if (isStarted) return;
    dispatch(startAddressEdit(host, { addressId, data: place ? getAutofill(place) : {}, formId }));
  }, [addressId, dispatch, formId, host, isStarted, place]);

  return (
    <StyledKeyboardAvoidingView>
      {/* The fields are uncontrolled, so they must not mount with the previous form's values. */}
      {isStarted && <AddressEditor isPositionFixed={Boolean(locationId || pointOnMapId)} />}
    </StyledKeyboardAvoidingView>
  );
}
