import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BellIcon } from '@/ui/icons/BellIcon';
import { DriversIcon } from '@/ui/icons/DriversIcon';
import { OrdersIcon } from '@/ui/icons/OrdersIcon';
import { TruckIcon } from '@/ui/icons/TruckIcon';
import { getTabIcon } from '@/ui/layout/getTabIcon';
import { Header } from '@/ui/layout/Header';
import { ImageHeader } from '@/ui/layout/ImageHeader';
import { InitialsIcon } from '@/ui/layout/InitialsIcon';
import { NetworkContext } from '@/ui/layout/OfflineNotice';
import { StyledBadge } from '@/ui/layout/StyledBadge';
import { StyledIconTab } from '@/ui/layout/StyledIconTab';
import { StyledTabContainer } from '@/ui/layout/StyledTabContainer';
import { StyledTabContent } from '@/ui/layout/StyledTabContent';
import { StyledTabs } from '@/ui/layout/StyledTabs';
import { StyledTextTab } from '@/ui/layout/StyledTextTab';
import { Specimen } from './Specimen';

const TruckTabIcon = getTabIcon(TruckIcon);
const DriversTabIcon = getTabIcon(DriversIcon);
const OrdersTabIcon = getTabIcon(OrdersIcon);
const BellTabIcon = getTabIcon(BellIcon);

export function HeadersSection() {
  const [page, setPage] = useState('details');
  const [list, setList] = useState('objects');
  return (
    <>
      <Specimen title="Titles">
        <Header counter="12/348" title="Vehicles" />
        <Header counter={0} title="Orders" />
        <Header
          additionalCounter={3}
          additionalTitle="North"
          counter={12}
          numberOfLines={2}
          title="Groups of vehicles and trailers"
        />
      </Specimen>
      <Specimen title="Offline">
        <NetworkContext value={false}>
          <Header title="Notifications" />
        </NetworkContext>
      </Specimen>
      <Specimen title="Details with icon tabs">
        <View style={styles.screen}>
          <ImageHeader
            icon={<InitialsIcon>Anna Berg</InitialsIcon>}
            subTitle="HH-AX 1207"
            superTitle="Long distance"
            title="Anna Maria Berg"
          />
          <StyledTabContainer>
            <StyledTabs onChange={setPage} selectedTabId={page}>
              <StyledIconTab accessibilityLabel="Details" icon={<TruckTabIcon />} tabId="details" />
              <StyledIconTab accessibilityLabel="Driver" icon={<DriversTabIcon />} tabId="driver" />
              {false}
              <StyledIconTab accessibilityLabel="Orders" icon={<OrdersTabIcon />} tabId="orders" />
              <StyledIconTab
                accessibilityLabel="Notifications"
                badge={<StyledBadge number={7} />}
                icon={<BellTabIcon />}
                tabId="notifications"
              />
            </StyledTabs>
            <StyledTabContent />
          </StyledTabContainer>
        </View>
      </Specimen>
      <Specimen title="Text tabs">
        <StyledTabs onChange={setList} selectedTabId={list}>
          <StyledTextTab tabId="objects" text="Vehicles (12/348)" />
          <StyledTextTab tabId="groups" text="Groups of vehicles (3)" />
        </StyledTabs>
      </Specimen>
    </>
  );
}

const styles = StyleSheet.create({ screen: { height: 180 } });
