/*
 * Describes the tyre catalogue as flat records joined by ids: a model points to its brand through
 * `brandId`, and a brand to its producer through `producerId`. Sizes carry no link to the others.
 */
import type { ValueOf } from '@/core/types';
import * as s from './schema';

export const TireInspectionActivityType = {
  FITMENT: 'FITMENT',
  INSPECTION: 'INSPECTION',
  REMOVAL: 'REMOVAL',
} as const;
export type TireInspectionActivityType = ValueOf<typeof TireInspectionActivityType>;

export const tpmsTireProducerPropType = s.record({
  producerId: s.text,
  name: s.text,
});
export type TpmsTireProducer = s.RecordOf<typeof tpmsTireProducerPropType>;

export const tpmsTireBrandPropType = s.record({
  brandId: s.text,
  producerId: s.text,
  name: s.text,
});
export type TpmsTireBrand = s.RecordOf<typeof tpmsTireBrandPropType>;

/**
 * `brandId` may be null or absent, so the walk from model to producer can stop early.
 */
export const tpmsTireModelPropType = s.record({
  modelId: s.text,
  brandId: s.text,
  name: s.text,
});
export type TpmsTireModel = s.RecordOf<typeof tpmsTireModelPropType>;

export const tpmsTireSizePropType = s.record({
  sizeId: s.text,
  name: s.text,
});
export type TpmsTireSize = s.RecordOf<typeof tpmsTireSizePropType>;
