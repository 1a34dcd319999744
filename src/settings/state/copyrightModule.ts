import { createModuleState } from '@/core/resource/createModuleState';

/** What the user searches among the licences of open-source software. */
export const COPYRIGHT_MODULE_RESOURCE_NAME = 'copyrightModule';

const slice = createModuleState(COPYRIGHT_MODULE_RESOURCE_NAME, { searchTerm: '' });

export const copyrightModuleReducer = slice.reducer;
export const changeCopyrightModuleSearchTerm = slice.createChange('searchTerm');
export const selectCopyrightModuleSearchTerm = slice.createSelect('searchTerm');
