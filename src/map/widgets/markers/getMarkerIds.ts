import { getTestId } from '@/ui/base/testId';

/** The props that identify the marker of a record. */
export function getMarkerIds(testId: string, recordId: string, isSelected = false) {
  const identifier = `${testId}-${recordId}`;
  return {
    ...getTestId(testId),
    id: isSelected ? `${identifier}-selected` : identifier,
    identifier,
  };
}
