/*
 * Shows one order on a map with its cards and buttons. The order is read from the store, so a
 * stored one appears at once while the refresh dispatched by the screen is under way, and the
 * refreshed record then reaches the cards through the same selector. Without a stored order, the
 * load status decides between a spinner, a retry and a notice that the order is gone. The header
 * stays mounted in all these cases, so the user can always leave.
 */
import { useNavigationState } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { resetMapModuleSelectedOrderId } from '@/map/state/mapModule';
import { MapWithDetails } from '@/map/widgets/MapWithDetails';
import { navigationService } from '@/navigation/model/navigationService';
import type { ScreenProps } from '@/navigation/model/params';
import { useFamilyRoute } from '@/navigation/widgets/useFamilyRoute';
import { useScreenFocus } from '@/navigation/widgets/useScreenFocus';
import { resetObjectsModuleSelectedOrderId } from '@/objects/state/objectsModule';
import { useRefreshOpenRecord } from '@/sync/widgets/useRefreshOpenRecord';
import { LoadingScreen } from '@/ui/base/LoadingScreen';
import { StyledSafeAreaView } from '@/ui/base/StyledSafeAreaView';
import { OrdersIcon } from '@/ui/icons/OrdersIcon';
import { EmptyState } from '@/ui/layout/EmptyState';
import { LoadFailure } from '@/ui/layout/LoadFailure';
import type { Order } from '@/vocabulary/orders';
import { getPositionString } from '@/vocabulary/positions';
import {
  createSelectOrderByOrderId,
  createSelectOrderLoadStatus,
  refreshOrderByOrderId,
} from '../state/orders';
import { resetOrdersModuleSelectedOrderId } from '../state/ordersModule';
import { OrderContactCard } from '../widgets/details/OrderContactCard';
import { OrderDetailCard } from '../widgets/details/OrderDetailCard';
import { OrderDetailsButtonBarConnected } from '../widgets/details/OrderDetailsButtonBarConnected';
import { OrderMarker } from '../widgets/details/OrderMarker';
import { OrderObjectCard } from '../widgets/details/OrderObjectCard';
import { OrderHeaderConnected } from '../widgets/OrderHeaderConnected';

const MAP_HEIGHT = 200;

/**
 * Returns to the conversation, notification or order list that the user came from, past the details
 * of an order that this one was copied from.
 */
function useBackToList(objectId: string | null | undefined): () => void {
  // These hooks resolve names that depend on the module the screen is open in, so they run during
  // rendering and the returned callback only uses their results.
  const route = useFamilyRoute('orderDetails');
  const conversationRoute = useFamilyRoute('conversation');
  const notificationRoute = useFamilyRoute('notificationDetails');
  // The route just below the top one; undefined if the stack holds a single route.
  const previousRoute = useNavigationState(({ routes }) => routes.at(-2)?.name);
  const isFromLink = previousRoute === conversationRoute || previousRoute === notificationRoute;
  return () => {
    // The name is tested as well, so that an undefined previous route cannot count as a link by
    // equalling an undefined family route.
    if (previousRoute && isFromLink) {
      navigationService.back();
    } else if (route === 'orders/details' || route === 'map/details/ordermap') {
      navigationService.navigateToMain();
    } else if (route === 'objects/details/ordermap' && objectId) {
      // `objectId` comes from the loaded order. While that is missing, or if the order has no
      // vehicle, the last branch goes back one step instead.
      navigationService.navigate('objectDetails', { objectId });
    } else {
      navigationService.back();
    }
  };
}

/**
 * Rendered only while the store has no such order. A retry dispatches the same refresh as the
 * screen does when it opens.
 */
function MissingOrder({ orderId }: { orderId: string }) {
  const dispatch = useDispatch();
  const status = useSelector(createSelectOrderLoadStatus(orderId));
  switch (status) {
    case 'gone':
      return <EmptyState icon={OrdersIcon} textKey="app_order_gone" />;
    case 'failed':
      return <LoadFailure onRetry={() => dispatch(refreshOrderByOrderId(orderId))} />;
    // Covers every other status, including that of the first render, when the effect that requests
    // the order has not run yet.
    default:
      return <LoadingScreen />;
  }
}

/**
 * The detail card and the button bar have the order's id as their key, so local state they hold
 * for one order is dropped when another is shown. The map's own key is the destination, and a
 * change of that remounts everything inside the map, the cards and footer included.
 */
function OrderDetails({ order, orderId }: { order: Order; orderId: string }) {
  const position = order.destinationAddress?.position;
  return (
    <MapWithDetails
      details={
        <>
          <OrderDetailCard key={orderId} order={order} />
          <OrderObjectCard objectId={order.objectId ?? ''} orderId={orderId} />
          <OrderContactCard contact={order.contact} />
        </>
      }
      fitToPositions={[position]}
      footer={<OrderDetailsButtonBarConnected key={orderId} order={order} orderId={orderId} />}
      // The map is fitted only once, so a new destination needs a new map.
      key={getPositionString(position)}
      mapHeight={MAP_HEIGHT}
    >
      <OrderMarker order={order} orderId={orderId} />
    </MapWithDetails>
  );
}

export default function OrdersDetails({ orderId }: ScreenProps<'orderDetails'>) {
  const dispatch = useDispatch();
  const order = useSelector(createSelectOrderByOrderId(orderId));
  // The order may still be undefined here, and the hook has to be called regardless.
  const backToList = useBackToList(order?.objectId);
  // Runs on opening and again when the screen is given another `orderId`, even if the order is
  // already stored.
  useEffect(() => {
    dispatch(refreshOrderByOrderId(orderId));
  }, [dispatch, orderId]);
  useRefreshOpenRecord(() => dispatch(refreshOrderByOrderId(orderId)));
  // The order can be selected in the map, objects or orders module. All three selections are
  // cleared whichever module shows the screen, so none is left highlighted after the user leaves.
  useScreenFocus({
    onDidBlur: () => {
      dispatch(resetMapModuleSelectedOrderId());
      dispatch(resetObjectsModuleSelectedOrderId());
      dispatch(resetOrdersModuleSelectedOrderId());
    },
  });
  return (
    <StyledSafeAreaView>
      <OrderHeaderConnected onPress={backToList} orderId={orderId} />
      {order ? (
        <OrderDetails order={order} orderId={orderId} />
      ) : (
        <MissingOrder orderId={orderId} />
      )}
    </StyledSafeAreaView>
  );
}
