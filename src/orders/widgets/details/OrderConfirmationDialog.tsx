import { useIntl } from '@/intl/model/useIntl';
import { ConfirmDialog } from '@/navigation/widgets/ConfirmDialog';

const DIALOGS = {
  cancel: {
    title: 'cvl_cancel_order_confirmation_title',
    text: 'cvl_cancel_order_confirmation',
    dismiss: { labelKey: 'rv_no', testId: 'button-no' },
    confirm: { labelKey: 'rv_yes', testId: 'button-yes' },
  },
  delete: {
    title: 'cvl_delete_order_confirmation_title',
    text: 'cvl_delete_order_confirmation',
    dismiss: { labelKey: 'mdx_close', testId: 'button-close' },
    confirm: { labelKey: 'cvl_delete', testId: 'button-delete' },
  },
} as const;

export type ConfirmedChange = keyof typeof DIALOGS;

interface OrderConfirmationDialogProps {
  change: ConfirmedChange;
  onConfirm: () => void;
  onDismiss: () => void;
}

export function OrderConfirmationDialog({
  change,
  onConfirm,
  onDismiss,
}: OrderConfirmationDialogProps) {
  const { translate } = useIntl();
  const { confirm, dismiss, text, title } = DIALOGS[change];
  return (
    <ConfirmDialog
      dismiss={{ ...dismiss, onPress: onDismiss }}
      confirm={{ ...confirm, onPress: onConfirm }}
      headlineKey={title}
      onRequestClose={onDismiss}
      testId="order-dialog-cancel-confirmation"
      text={translate(text)}
    />
  );
}
