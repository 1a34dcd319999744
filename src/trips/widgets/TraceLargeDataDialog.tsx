import { useIsFocused } from '@react-navigation/native';
import { useIntl } from '@/intl/model/useIntl';
import { StyledModalConnected } from '@/navigation/widgets/StyledModalConnected';
import { BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { StyledBottomButtonBar } from '@/ui/controls/StyledBottomButtonBar';
import { StyledButton } from '@/ui/controls/StyledButton';
import { StyledModalHeadline } from '@/ui/overlays/StyledModalHeadline';
import { StyledModalText } from '@/ui/overlays/StyledModalText';

interface TraceLargeDataDialogProps {
  onAnswer: (proceed: boolean) => void;
  visible: boolean;
}

export function TraceLargeDataDialog({ onAnswer, visible }: TraceLargeDataDialogProps) {
  const { translate } = useIntl();
  const isFocused = useIsFocused();
  return (
    <StyledModalConnected
      onRequestClose={() => onAnswer(false)}
      testId="trace-large-data-dialog"
      visible={visible && isFocused}
    >
      <StyledModalHeadline>{translate('mdx_hold_on')}</StyledModalHeadline>
      <StyledModalText>{translate('cvl_show_large_data_dialog_text')}</StyledModalText>
      <StyledBottomButtonBar isSmall>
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
      </StyledBottomButtonBar>
    </StyledModalConnected>
  );
}
