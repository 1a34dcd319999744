import { useDispatch, useSelector } from 'react-redux';
import { hideToast, selectToast } from '@/core/state/toast';
import { useIntl } from '@/intl/model/useIntl';
import { StyledToast } from '@/ui/overlays/StyledToast';

/** Shows the store's toast above whichever screen is open. */
export function ToastConnected() {
  const dispatch = useDispatch();
  const { translate } = useIntl();
  const { id, level, textKey } = useSelector(selectToast);
  if (!textKey) return null;
  return (
    <StyledToast
      key={id}
      level={level}
      onClose={() => dispatch(hideToast())}
      text={translate(textKey)}
    />
  );
}
