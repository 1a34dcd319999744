/*
 * Offers automatic marking of messages as read as a pair of radio buttons. Both derive `isActive`
 * from one stored boolean, so exactly one of them is active.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import {
  selectMessagesModuleAutomaticallyMarkAsRead,
  toggleAutomaticallyMarkAsRead,
} from '@/messages/state/messagesModule';
import { LABEL_BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { LabelButtonGroup } from '@/ui/controls/LabelButtonGroup';

export function SettingsAutomaticallyMarkAsReadCardConnected() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const isAutomatic = useSelector(selectMessagesModuleAutomaticallyMarkAsRead);
  return (
    <LabelButtonGroup
      buttons={[
        {
          isActive: isAutomatic,
          // Passes the value this button stands for, not the opposite of the current one, so
          // pressing the active button again asks for the same setting.
          onPress: () => dispatch(toggleAutomaticallyMarkAsRead(true)),
          text: translate('cvl_automatically_mark_as_read_on'),
        },
        {
          isActive: !isAutomatic,
          // The counterpart dispatches the same action with false.
          onPress: () => dispatch(toggleAutomaticallyMarkAsRead(false)),
          text: translate('cvl_automatically_mark_as_read_off'),
        },
      ]}
      buttonType={LABEL_BUTTON_TYPES.RADIO}
      headline={translate('cvl_read_status')}
      numberOfLines={0}
    />
  );
}
