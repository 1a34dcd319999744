import { useIntl } from '@/intl/model/useIntl';
import { BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { StyledButton } from '@/ui/controls/StyledButton';
import { ConfirmDialog } from './ConfirmDialog';

interface DiscardChangesDialogProps {
  onCancel: () => void;
  onDiscard: () => void;
  testId: string;
}

/** Asks before the user leaves a form with unsaved changes. */
export function DiscardChangesDialog({ onCancel, onDiscard, testId }: DiscardChangesDialogProps) {
  const { translate } = useIntl();
  return (
    <ConfirmDialog
      headlineKey="cvl_unsaved-changes"
      onRequestClose={onCancel}
      testId={testId}
      text={translate('cvl_unsaved-changes-text')}
    >
      <StyledButton onPress={onCancel} testId="button-cancel">
        {translate('cvl_cancel')}
      </StyledButton>
      <StyledButton
        buttonType={BUTTON_TYPES.DESTRUCTIVE}
        onPress={onDiscard}
        testId="button-discard"
      >
        {translate('rv_discard')}
      </StyledButton>
    </ConfirmDialog>
  );
}
