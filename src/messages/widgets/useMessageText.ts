import { useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { useIntl } from '@/intl/model/useIntl';
import { createSelectOrderByOrderId } from '@/orders/state/orders';
import type { TextMessage } from '@/vocabulary/messages';
import { formatTextMessageText } from '../model/formatTextMessage';
import { getOrderIdFromTextMessage } from '../model/textMessages';

export function useMessageText(textMessage: TextMessage): string {
  const { localize } = useIntl();
  const selectOrder = createSelectOrderByOrderId(getOrderIdFromTextMessage(textMessage));
  const orderNumber = useSelector((state: State) => selectOrder(state)?.number ?? '');
  return localize(formatTextMessageText, textMessage, orderNumber);
}
