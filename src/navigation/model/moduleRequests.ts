import type { AnyAction } from '@/core/types';

export const REQUEST_SUFFIX = '_SAGA';

/**
 * Asks for a change in the module that the user is in: no screen has to name it. The workflow made by
 * `createModuleActionsSaga` sends the request on to the reducer, under the type without the suffix.
 */
export const createModuleRequest = (
  type: string,
  fields: Readonly<Record<string, unknown>> = {},
): AnyAction => ({ ...fields, type: `${type}${REQUEST_SUFFIX}`, lastModified: Date.now() });
