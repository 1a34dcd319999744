import { createContext } from 'react';

export interface TabStrip {
  onChange: (tabId: string) => void;
  /** Scrolls a tab into view. */
  reveal: (layout: { width: number; x: number }) => void;
  selectedTabId: string | undefined;
}

export const TabStripContext = createContext<TabStrip>({
  onChange: () => undefined,
  reveal: () => undefined,
  selectedTabId: undefined,
});
