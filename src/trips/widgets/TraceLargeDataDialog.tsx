import { useIsFocused } from '@react-navigation/native';
import { useIntl } from '@/intl/model/useIntl';
import { ConfirmDialog } from '@/navigation/widgets/ConfirmDialog';
import { BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { StyledButton } from '@/ui/controls/StyledButton';

export function TraceLargeDataDialog({ onAnswer }: { onAnswer: (proceed: boolean) => void }) {
  const { translate } = useIntl();
  if (!useIsFocused()) return null;
  return (
    <ConfirmDialog
      headlineKey="mdx_hold_on"
      onRequestClose={() => onAnswer(false)}
      testId="trace-large-data-dialog"
      text={translate('cvl_show_large_data_dialog_text')}
    >
      <StyledButton onPress={() => onAnswer(false)} testId="button-cancel">
        {translate('cvl_cancel')}
      </StyledButton>
      <StyledButton
        buttonType={BUTTON_TYPES.DESTRUCTIVE}
        onPress={() => onAnswer(true)}
        testId="button-continue"
      >
        {translate('cvl_continue')}
      </StyledButton>
    </ConfirmDialog>
  );
}
