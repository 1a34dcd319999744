import { useState } from 'react';
import { useTimeout } from '@/ui/base/useTimeout';
import { SHOW_SCREEN_ICON_TYPES } from '@/ui/controls/ShowScreenControl';

/** Long enough to see the choice before the picker closes. */
const CLOSE_DELAY = 700;

/** A picker that opens below its form row; spread `row` onto the `ShowScreenControl`. */
export function useInlinePicker() {
  const [state, setState] = useState<'closed' | 'closing' | 'open'>('closed');
  useTimeout(() => setState('closed'), state === 'closing' ? CLOSE_DELAY : undefined);
  const isOpen = state !== 'closed';
  return {
    closeSoon: () => setState('closing'),
    isOpen,
    row: {
      iconType: isOpen ? SHOW_SCREEN_ICON_TYPES.UP : SHOW_SCREEN_ICON_TYPES.DOWN,
      onPress: () => setState(isOpen ? 'closed' : 'open'),
    },
  };
}
