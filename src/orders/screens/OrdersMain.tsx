/*
 * Puts together the start screen of the orders module: search bar, banner, list and floating
 * button under a common header. Most of the children connect to the store themselves. This
 * component passes on only the selected order, which it reads from the module's state and hands to
 * the list together with the callback that changes it.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { useObjectsData } from '@/objects/widgets/useObjectsData';
import { RateUsBannerCardConnected } from '@/rateUs/widgets/RateUsBannerCardConnected';
import { StyledKeyboardAvoidingView } from '@/ui/controls/StyledKeyboardAvoidingView';
import { Header } from '@/ui/layout/Header';
import {
  changeOrdersModuleSelectedOrderId,
  selectOrdersModuleSelectedOrderId,
} from '../state/ordersModule';
import { OrdersListConnected } from '../widgets/list/OrdersListConnected';
import { OrdersFabConnected } from '../widgets/OrdersFabConnected';
import { OrdersSearchBarConnected } from '../widgets/OrdersSearchBarConnected';

export default function OrdersMain() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  // Kept in the store and not in local state, so that the details screen can reset it when it
  // loses focus.
  const selectedOrderId = useSelector(selectOrdersModuleSelectedOrderId);
  // The rows name vehicles and addresses.
  useObjectsData();
  return (
    <StyledKeyboardAvoidingView>
      <Header title={translate('cvl_orders')} />
      <View style={styles.content}>
        <OrdersSearchBarConnected />
        <RateUsBannerCardConnected />
        <OrdersListConnected
          onSelectionChange={(orderId) => dispatch(changeOrdersModuleSelectedOrderId(orderId))}
          selectedOrderId={selectedOrderId}
        />
        <OrdersFabConnected />
      </View>
    </StyledKeyboardAvoidingView>
  );
}

/**
 * Lets the content fill the height that the header leaves.
 */
const styles = StyleSheet.create({ content: { flex: 1 } });
