import { useIsFocused } from '@react-navigation/native';
import { useIntl } from '@/intl/model/useIntl';
import { StyledModalConnected } from '@/navigation/widgets/StyledModalConnected';
import { BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { StyledBottomButtonBar } from '@/ui/controls/StyledBottomButtonBar';
import { StyledButton } from '@/ui/controls/StyledButton';
import { StyledModalHeadline } from '@/ui/overlays/StyledModalHeadline';
import { StyledModalText } from '@/ui/overlays/StyledModalText';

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
  return (
    <StyledModalConnected
      onRequestClose={onDismiss}
      testId="order-dialog-cancel-confirmation"
      visible={useIsFocused()}
    >
      <StyledModalHeadline>{translate(title)}</StyledModalHeadline>
      <StyledModalText>{translate(text)}</StyledModalText>
      <StyledBottomButtonBar isSmall>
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
      </StyledBottomButtonBar>
    </StyledModalConnected>
  );
}
