import { useIsFocused } from '@react-navigation/native';
import { useIntl } from '@/intl/model/useIntl';
import { ConfirmDialog } from '@/navigation/widgets/ConfirmDialog';
import { BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { StyledButton } from '@/ui/controls/StyledButton';

const DIALOGS = {
  cancel: {
    title: 'cvl_cancel_order_confirmation_title',
    text: 'cvl_cancel_order_confirmation',
    dismiss: { label: 'rv_no', testId: 'button-no' },
    confirm: { label: 'rv_yes', testId: 'button-yes' },
  },
  delete: {
    title: 'cvl_delete_order_confirmation_title',
    text: 'cvl_delete_order_confirmation',
    dismiss: { label: 'mdx_close', testId: 'button-close' },
    confirm: { label: 'cvl_delete', testId: 'button-delete' },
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
  // A tapped notification can cover the screen while the question is open.
  if (!useIsFocused()) return null;
  return (
    <ConfirmDialog
      headlineKey={title}
      onRequestClose={onDismiss}
      testId="order-dialog-cancel-confirmation"
      text={translate(text)}
    >
      <StyledButton onPress={onDismiss} testId={dismiss.testId}>
        {translate(dismiss.label)}
      </StyledButton>
      <StyledButton
        buttonType={BUTTON_TYPES.DESTRUCTIVE}
        onPress={onConfirm}
        testId={confirm.testId}
      >
        {translate(confirm.label)}
      </StyledButton>
    </ConfirmDialog>
  );
}
