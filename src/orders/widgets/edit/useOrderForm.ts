import { useRoute } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { getModuleNameFromRouteName } from '@/navigation/model/names';
import type { OrderEditModel } from '../../model/orderEditModel';
import { changeOrderFields, selectOrderDraft } from '../../state/orderEdit';

export type ChangeOrder = (fields: Partial<OrderEditModel>) => void;

/** The order being edited in this screen's module, for the form and its sub-screens. */
export function useOrderForm() {
  const dispatch = useDispatch();
  const host = getModuleNameFromRouteName(useRoute().name);
  const draft = useSelector((state: State) => selectOrderDraft(state, host));
  const formId = draft?.formId ?? '';
  const change: ChangeOrder = (fields) => dispatch(changeOrderFields({ formId, host }, fields));
  return { change, draft, host };
}
