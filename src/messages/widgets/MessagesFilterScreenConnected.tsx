/*
 * Connects the shared filter screen to the message filter, so that its reset button is active
 * while there is something to reset.
 */
import type { ComponentProps } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { SmartFilterScreen } from '@/ui/filters/SmartFilterScreen';
import {
  resetTextMessagesSmartFilter,
  selectHasNothingToReset,
} from '../state/textMessagesSmartFilter';

/**
 * The props are spread first, so callers cannot replace the two set here.
 */
export function MessagesFilterScreenConnected(props: ComponentProps<typeof SmartFilterScreen>) {
  const dispatch = useDispatch();
  return (
    <SmartFilterScreen
      {...props}
      isResetButtonActive={!useSelector(selectHasNothingToReset)}
      onReset={() => dispatch(resetTextMessagesSmartFilter())}
    />
  );
}
