import type { ComponentProps } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { navigationService } from '@/navigation/model/navigationService';
import { SmartFilterScreen } from '@/ui/filters/SmartFilterScreen';
import {
  resetObjectEventsSmartFilter,
  selectObjectEventsSmartFilterIsResetButtonActive,
} from '../state/objectEventsSmartFilter';

type FrameProps = Pick<ComponentProps<typeof SmartFilterScreen>, 'children' | 'counter' | 'title'>;

/** The frame of the notification filter and of its vehicle picker. Both reset the whole filter. */
export function NotificationsFilterScreenConnected(props: FrameProps) {
  const dispatch = useDispatch();
  return (
    <SmartFilterScreen
      {...props}
      isResetButtonActive={useSelector(selectObjectEventsSmartFilterIsResetButtonActive)}
      onReset={() => dispatch(resetObjectEventsSmartFilter())}
      onShow={navigationService.back}
    />
  );
}
