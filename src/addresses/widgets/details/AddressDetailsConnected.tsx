import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { useIntl } from '@/intl/model/useIntl';
import { StyledTabContainer } from '@/ui/layout/StyledTabContainer';
import { StyledTabs } from '@/ui/layout/StyledTabs';
import { StyledTextTab } from '@/ui/layout/StyledTextTab';
import {
  changeAddressesModuleSelectedTabId,
  selectAddressesModuleSelectedTabId,
} from '../../state/addressesModule';
import { type AddressPageProps, DEFAULT_TAB, DETAILS_TABS } from './detailsTabs';

const selectTabs = (state: State) => DETAILS_TABS.filter((tab) => tab.selectIsOffered(state));

/** The tabs of one address, on its details screen and in the map's sheet. */
export function AddressDetailsConnected(props: AddressPageProps) {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const tabs = useSelector(selectTabs, shallowEqual);
  const storedTabId = useSelector(selectAddressesModuleSelectedTabId);
  const { id: tabId, Page } = tabs.find(({ id }) => id === storedTabId) ?? DEFAULT_TAB;
  return (
    <StyledTabContainer>
      {tabs.length > 1 && (
        <StyledTabs
          onChange={(id) => dispatch(changeAddressesModuleSelectedTabId(id))}
          selectedTabId={tabId}
        >
          {tabs.map(({ id, label }) => (
            <StyledTextTab key={id} tabId={id} text={translate(label)} />
          ))}
        </StyledTabs>
      )}
      <Page key={props.addressId} {...props} />
    </StyledTabContainer>
  );
}
