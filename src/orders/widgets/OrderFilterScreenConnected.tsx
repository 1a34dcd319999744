import type { ComponentProps } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { SmartFilterScreen } from '@/ui/filters/SmartFilterScreen';
import { resetOrderSmartFilter, selectOrderSmartFilterIsInitial } from '../state/orderSmartFilter';

/** The frame of the order filter and of its vehicle picker. Both reset the whole filter. */
export function OrderFilterScreenConnected(props: ComponentProps<typeof SmartFilterScreen>) {
  const dispatch = useDispatch();
  return (
    <SmartFilterScreen
      {...props}
      isResetButtonActive={!useSelector(selectOrderSmartFilterIsInitial)}
      onReset={() => dispatch(resetOrderSmartFilter())}
    />
  );
}
