import { createModuleState } from '@/core/createModuleState';

const ordersModule = createModuleState({
  name: 'ordersModule',
  initialData: { assignmentSearchTerm: '', selectedOrderId: '' },
});

export const ordersModuleSlice = ordersModule.slice;

export const changeOrdersModuleAssignmentSearchTerm =
  ordersModule.createChange('assignmentSearchTerm');
export const changeOrdersModuleSelectedOrderId = ordersModule.createChange('selectedOrderId');
export const resetOrdersModuleSelectedOrderId = () => changeOrdersModuleSelectedOrderId('');

export const selectOrdersModuleAssignmentSearchTerm =
  ordersModule.createSelect('assignmentSearchTerm');
export const selectOrdersModuleSelectedOrderId = ordersModule.createSelect('selectedOrderId');
