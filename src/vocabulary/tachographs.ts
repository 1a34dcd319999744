/*
 * Maps readable tachograph names to the codes used as values, and describes driver cards.
 */
import type { ValueOf } from '@/core/types';
import * as s from './schema';

export const TachographTypes = {
  ACTIA: 'STAC',
  EFAS: 'EFAS',
  STONERIDGE: 'STR',
  UNKNOWN: 'UNKNOWN',
  VDO: 'DTCO',
} as const;
/**
 * The union holds the values, so compare with 'DTCO', not with the key 'VDO'.
 */
export type TachographTypes = ValueOf<typeof TachographTypes>;

export const tachographCardPropType = s.record({
  cardCountry: s.required(s.text),
  cardNumber: s.required(s.text),
  driverCardId: s.text,
  driverId: s.text,
});
export type TachographCard = s.RecordOf<typeof tachographCardPropType>;
