import { useState } from 'react';
import { isSameList } from '@/core/sameList';

/** The user's edits to a stored list. Only a change of its contents replaces them, not every poll. */
export function useSelection(storedIds: readonly string[]) {
  const [seed, setSeed] = useState(storedIds);
  const [selectedIds, setSelectedIds] = useState(storedIds);
  if (!isSameList(seed, storedIds)) {
    setSeed(storedIds);
    setSelectedIds(storedIds);
  }
  return [selectedIds, setSelectedIds] as const;
}
