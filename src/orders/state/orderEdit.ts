import { createSelector } from 'reselect';
import { createSelectAddressByAddressId } from '@/addresses/state/addresses';
import { createModuleState } from '@/core/createModuleState';
import { defineAction } from '@/core/defineAction';
import type { Records } from '@/core/records';
import type { State } from '@/core/types';
import type { ScreenProps } from '@/navigation/model/params';
import type { Order } from '@/vocabulary/orders';
import type { CreateAttempt } from '../model/createAttempt';
import {
  changeOrderEditModel,
  type OrderEditField,
  type OrderEditModel,
} from '../model/orderEditModel';
import { isOrderVehicleLocked } from '../model/orderStates';
import { validateOrder } from '../model/validateOrder';
import { createSelectOrderByOrderId } from './orders';

/** `host` is the name of the module that shows the form. */
export interface OrderForm {
  /** New each time the form opens, so that nothing of an earlier form can reach this one. */
  readonly formId: string;
  readonly host: string;
}

export interface OrderDraft extends OrderForm {
  /** The fields that the last attempt to save found invalid. */
  readonly invalidFields: readonly OrderEditField[];
  readonly isChanged?: boolean;
  readonly isSaving?: boolean;
  readonly model: OrderEditModel;
  /** Set once the save has succeeded. */
  readonly savedOrder?: Order;
  readonly unconfirmedCreate?: CreateAttempt;
}

/** Drafts are kept by module, because several tabs can have a form open at once. */
const orderEdit = createModuleState<{ readonly drafts: Records<OrderDraft> }>({
  name: 'orderEdit',
  initialData: { drafts: {} },
});

export const orderEditSlice = orderEdit.slice;

export const startOrderEdit = defineAction(
  'orderEdit/START_SAGA',
  (form: OrderForm, params: ScreenProps<'orderEdit'>) => ({ form, params }),
);

/** Replaces the module's previous draft. */
export const setEditOrder = orderEdit.createAction(
  'SET_EDIT_ORDER',
  (form: OrderForm, model: OrderEditModel) => ({ form, model }),
  ({ drafts }, { form, model }) => ({
    drafts: { ...drafts, [form.host]: { ...form, invalidFields: [], model } },
  }),
);

/** The action is ignored if its form has been replaced. */
const createDraftAction = <Change>(
  name: string,
  getChange: (draft: OrderDraft, change: Change) => Partial<OrderDraft>,
) =>
  orderEdit.createAction(
    name,
    ({ formId, host }: OrderForm, change: Change) => ({ change, formId, host }),
    ({ drafts }, { change, formId, host }) => {
      const draft = drafts[host];
      if (draft?.formId !== formId) return undefined;
      return { drafts: { ...drafts, [host]: { ...draft, ...getChange(draft, change) } } };
    },
  );

/** Validates again only while the user corrects a field that shows an error. */
export const changeOrderFields = createDraftAction(
  'CHANGE_ORDER_FIELD',
  ({ invalidFields, model: previous }, change: Partial<OrderEditModel>) => {
    const model = changeOrderEditModel(previous, change);
    const isCorrection = invalidFields.some(
      (field) => field in change || (field === 'executionTime' && 'isExecutionTimeSet' in change),
    );
    return {
      invalidFields: isCorrection ? validateOrder(model) : invalidFields,
      isChanged: true,
      model,
    };
  },
);

export const changeSaveState = createDraftAction(
  'CHANGE_SAVE_STATE',
  (_, state: Partial<Omit<OrderDraft, keyof OrderForm | 'model'>>) => state,
);

export const saveEditOrder = defineAction(
  'orderEdit/SAVE_ORDER_EDIT_SAGA',
  (host: string, isSending: boolean = false) => ({ host, isSending }),
);
export const saveAndSendEditOrder = (host: string) => saveEditOrder(host, true);

const selectDrafts = orderEdit.createSelect('drafts');

const selectStoredDraft = (state: State, host: string): OrderDraft | undefined =>
  selectDrafts(state)[host];

/** Has the chosen address as it is now, and the order's own vehicle once that can no longer change. */
export const selectOrderDraft = createSelector(
  [
    selectStoredDraft,
    (state: State, host: string) => {
      const destination = selectStoredDraft(state, host)?.model.destinationAddress;
      return createSelectAddressByAddressId(destination?.addressId)(state) ?? destination;
    },
    (state: State, host: string) => {
      const { objectId = '', orderId } = selectStoredDraft(state, host)?.model ?? {};
      const order = createSelectOrderByOrderId(orderId)(state);
      return isOrderVehicleLocked(order) ? (order?.objectId ?? '') : objectId;
    },
  ],
  (draft, destinationAddress, objectId): OrderDraft | undefined =>
    draft && { ...draft, model: { ...draft.model, destinationAddress, objectId } },
);
