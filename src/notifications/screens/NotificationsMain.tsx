import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useObjectsData } from '@/objects/widgets/useObjectsData';
import { RateUsBannerCardConnected } from '@/rateUs/widgets/RateUsBannerCardConnected';
import { StyledKeyboardAvoidingView } from '@/ui/controls/StyledKeyboardAvoidingView';
import { Header } from '@/ui/layout/Header';
import {
  changeNotificationsModuleSelectedEventId,
  selectNotificationsModuleHeader,
  selectNotificationsModuleSelectedEventId,
} from '../state/notificationsModule';
import { NotificationsListConnected } from '../widgets/list/NotificationsListConnected';
import { NotificationsFabConnected } from '../widgets/NotificationsFabConnected';
import { NotificationsSearchBarConnected } from '../widgets/NotificationsSearchBarConnected';

function NotificationsHeaderConnected() {
  return <Header {...useSelector(selectNotificationsModuleHeader)} numberOfLines={2} />;
}

export default function NotificationsMain() {
  const dispatch = useDispatch();
  const selectedEventId = useSelector(selectNotificationsModuleSelectedEventId);
  // The rows name vehicles and addresses.
  useObjectsData();
  return (
    <StyledKeyboardAvoidingView>
      <NotificationsHeaderConnected />
      <View style={styles.content}>
        <NotificationsSearchBarConnected />
        <RateUsBannerCardConnected />
        <NotificationsListConnected
          onSelectionChange={(id) => dispatch(changeNotificationsModuleSelectedEventId(id))}
          selectedEventId={selectedEventId}
        />
        <NotificationsFabConnected />
      </View>
    </StyledKeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
