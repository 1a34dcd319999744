import { useSelector } from 'react-redux';
import { isEqual } from '@/core/records';
import { createSelectDriverByDriverId } from '../state/drivers';

/** Compares by value, because a poll replaces the records of unchanged drivers too. */
export const useDriver = (driverId: string | null | undefined) =>
  useSelector(createSelectDriverByDriverId(driverId), isEqual);
