import { createContext } from 'react';

/** What a tab learns from the strip that it stands in. */
export interface TabStrip {
  onChange: (tabId: string) => void;
  /** Brings the place of the chosen tab into sight. */
  reveal: (layout: { width: number; x: number }) => void;
  selectedTabId: string | undefined;
}

export const TabStripContext = createContext<TabStrip>({
  onChange: () => undefined,
  reveal: () => undefined,
  selectedTabId: undefined,
});
