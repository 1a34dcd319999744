/*
 * Pairs each cold chain provider's key with its mixed-case value.
 */
import type { ValueOf } from '@/core/types';

export const ColdChainApiProvider = { THERMO_KING: 'ThermoKing', CARRIER: 'Carrier' } as const;
export type ColdChainApiProvider = ValueOf<typeof ColdChainApiProvider>;
