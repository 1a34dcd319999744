/*
 * Ranks availability statuses for sorting and picks their badge colours from the theme. The rank
 * is the place in a list: 0 for not available, 1 for busy, 2 for available. Object sorting negates
 * it, so available objects come first and an unknown status, -1 turned into 1, comes after the
 * known ones.
 */
import type { Theme } from '@/theme/defaultTheme';
import { ObjectAvailabilityStatus } from '@/vocabulary/objectAvailability';

/** Lowest first. */
const OBJECT_AVAILABILITY_STATUS_SORT_ORDER: readonly string[] = [
  ObjectAvailabilityStatus.NOT_AVAILABLE,
  ObjectAvailabilityStatus.BUSY,
  ObjectAvailabilityStatus.AVAILABLE,
];

/** -1 for an unknown status. */
export const getObjectAvailabilityStatusSortValue = (status: string): number =>
  OBJECT_AVAILABILITY_STATUS_SORT_ORDER.indexOf(status);

/** Returns '' for an unknown status, which gets no badge. */
export function getObjectAvailabilityStatusColor(status: string, theme: Theme): string {
  // The status is a plain string, so the compiler reports no missing case. A new status needs a
  // case here and a place in the sort order.
  switch (status) {
    case ObjectAvailabilityStatus.AVAILABLE:
      return theme.objectAvailabilityStatusAvailable;
    case ObjectAvailabilityStatus.BUSY:
      return theme.objectAvailabilityStatusBusy;
    case ObjectAvailabilityStatus.NOT_AVAILABLE:
      return theme.objectAvailabilityStatusNotAvailable;
    default:
      return '';
  }
}
