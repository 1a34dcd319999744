import { createModuleState } from '@/core/createModuleState';
import { defineAction } from '@/core/defineAction';
import { omit, type Records } from '@/core/records';
import type { State } from '@/core/types';
import type { AddressEditData, GroupChanges } from '../model/addressForm';

/** A create request that may have been processed although no response arrived. */
export interface UnconfirmedCreate {
  readonly data: AddressEditData;
  /** The addresses that looked the same before the request. */
  readonly lookalikeIds: readonly string[];
}

export interface AddressDraft {
  /** Missing for a new address. */
  readonly addressId?: string;
  readonly data: AddressEditData;
  /** New each time the form opens, so that nothing of an earlier form can reach this one. */
  readonly formId: string;
  readonly groupChanges: GroupChanges;
  readonly isChanged?: boolean;
  readonly isSaving?: boolean;
  /** Set once the save has succeeded. */
  readonly savedAddressId?: string;
  readonly unconfirmedCreate?: UnconfirmedCreate;
}

interface AddressEditState {
  /** The address whose deletion awaits confirmation, or empty. */
  readonly addressIdToDelete: string;
  /** By module, because a form can be open on the map and in the addresses tab at once. */
  readonly drafts: Records<AddressDraft>;
  /** The text of the error dialog; empty while it is closed. */
  readonly errorMessage: string;
}

const addressEdit = createModuleState<AddressEditState>({
  name: 'addressEdit',
  initialData: { addressIdToDelete: '', drafts: {}, errorMessage: '' },
});

export const addressEditSlice = addressEdit.slice;

/** Replaces the module's previous draft. */
export const startAddressEdit = addressEdit.createAction(
  'START',
  (host: string, form: Pick<AddressDraft, 'addressId' | 'data' | 'formId'>) => ({ form, host }),
  ({ drafts }, { form, host }) => ({
    drafts: { ...drafts, [host]: { ...form, groupChanges: {} } },
  }),
);

/** The action is ignored if its form has been replaced. */
const createDraftAction = <Change>(
  name: string,
  getChange: (draft: AddressDraft, change: Change) => Partial<AddressDraft>,
) =>
  addressEdit.createAction(
    name,
    (formId: string, change: Change) => ({ change, formId }),
    ({ drafts }, { change, formId }) => {
      const [host, draft] = Object.entries(drafts).find(([, d]) => d.formId === formId) ?? [];
      if (!host || !draft) return undefined;
      return { drafts: { ...drafts, [host]: { ...draft, ...getChange(draft, change) } } };
    },
  );

export const changeAddressEdit = createDraftAction(
  'CHANGE_ADDRESS_EDIT',
  ({ data }, fields: AddressEditData) => ({ data: { ...data, ...fields }, isChanged: true }),
);

export const toggleAddressEditGroup = createDraftAction(
  'TOGGLE_GROUP',
  ({ groupChanges }, { groupId, isStored }: { groupId: string; isStored: boolean }) => {
    const isWanted = !(groupChanges[groupId] ?? isStored);
    return {
      groupChanges:
        isWanted === isStored
          ? omit(groupChanges, groupId)
          : { ...groupChanges, [groupId]: isWanted },
      isChanged: true,
    };
  },
);

export const changeSaveState = createDraftAction(
  'CHANGE_SAVE_STATE',
  (_, state: Pick<AddressDraft, 'isSaving' | 'savedAddressId' | 'unconfirmedCreate'>) => state,
);

export const saveAddress = defineAction('addressEdit/SAVE', (host: string) => ({ host }));

export const setAddressIdToDelete = addressEdit.createChange('addressIdToDelete');
export const deleteAddress = addressEdit.createAction(
  'DELETE',
  (addressId: string) => ({ addressId }),
  () => ({ addressIdToDelete: '' }),
);

export const showErrorDialog = addressEdit.createChange('errorMessage');
export const hideErrorDialog = () => showErrorDialog('');

export const selectAddressEditAddressIdToDelete = addressEdit.createSelect('addressIdToDelete');
export const selectAddressEditErrorMessage = addressEdit.createSelect('errorMessage');

const selectDrafts = addressEdit.createSelect('drafts');

/** `host` is the name of the module that shows the form. */
export const selectAddressDraft = (state: State, host: string): AddressDraft | undefined =>
  selectDrafts(state)[host];
