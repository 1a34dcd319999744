import { createContext } from 'react';

/** What a tab learns from the strip that it stands in. */
export interface TabStrip {
  onChange: (tabId: string) => void;
  selectedTabId: string | undefined;
}

export const TabStripContext = createContext<TabStrip>({
  onChange: () => undefined,
  selectedTabId: undefined,
});
