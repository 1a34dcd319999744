import type { ReactNode } from 'react';
import { useIntl } from '@/intl/model/useIntl';
import { StyledTabContainer } from '@/ui/layout/StyledTabContainer';
import { StyledTabs } from '@/ui/layout/StyledTabs';
import { StyledTextTab } from '@/ui/layout/StyledTextTab';

type TabId = 'filter' | 'options';

interface SmartFilterTabsProps {
  /** Without it, only the options are offered. */
  filter: ReactNode;
  onChange: (tabId: TabId) => void;
  options: ReactNode;
  selectedTabId: TabId;
}

/** The body of a filter screen that has a second tab for list options. */
export function SmartFilterTabs({
  filter,
  onChange,
  options,
  selectedTabId,
}: SmartFilterTabsProps) {
  const { translate } = useIntl();
  const tabId = filter && selectedTabId !== 'options' ? 'filter' : 'options';
  return (
    <>
      <StyledTabs onChange={onChange} selectedTabId={tabId}>
        {Boolean(filter) && (
          <StyledTextTab
            tabId="filter"
            testId="styled-text-tab-filter"
            text={translate('rv_filter')}
          />
        )}
        <StyledTextTab
          tabId="options"
          testId="styled-text-tab-options"
          text={translate('cvl_settings_map_options_section')}
        />
      </StyledTabs>
      <StyledTabContainer>{tabId === 'options' ? options : filter}</StyledTabContainer>
    </>
  );
}
