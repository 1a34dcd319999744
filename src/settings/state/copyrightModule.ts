import { createModuleState } from '@/core/createModuleState';

/** The search term in the list of open-source licences. */
const copyrightModule = createModuleState({
  name: 'copyrightModule',
  initialData: { searchTerm: '' },
  cache: { scope: 'user' },
});

export const copyrightModuleSlice = copyrightModule.slice;

export const changeCopyrightModuleSearchTerm = copyrightModule.createChange('searchTerm');
export const selectCopyrightModuleSearchTerm = copyrightModule.createSelect('searchTerm');
