import type { Slice } from '@/core/defineSlice';
import { isObjectResource } from '../state/createObjectResource';
import { isResource } from '../state/defineResource';
import { createObjectSagas } from './createObjectSagas';
import { createSagas } from './createSagas';

/** The sagas that handle the requests of the resources among these slices. */
export const getDefaultSagas = (slices: readonly Slice[]) =>
  slices.flatMap((slice): (() => Generator)[] => {
    if (isObjectResource(slice)) return [createObjectSagas(slice).objectResourceSaga];
    return isResource(slice) && !slice.customSaga ? [createSagas(slice).resourceSaga] : [];
  });
