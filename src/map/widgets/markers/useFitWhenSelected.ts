import { useEffect } from 'react';
import { publish, type Topic } from '@/core/eventBus';

/** Asks the main map to centre on a record when its marker mounts selected or becomes selected. */
export function useFitWhenSelected(topic: Topic<string>, id: string, isSelected: boolean): void {
  useEffect(() => {
    if (!isSelected) return;
    // A map that mounts together with the marker has not subscribed yet.
    const timer = setTimeout(() => publish(topic, id));
    return () => clearTimeout(timer);
  }, [id, isSelected, topic]);
}
