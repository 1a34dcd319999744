import { useIntl } from '@/intl/model/useIntl';
import { BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { StyledBottomButtonBar } from '@/ui/controls/StyledBottomButtonBar';
import { StyledButton } from '@/ui/controls/StyledButton';
import { StyledModalHeadline } from '@/ui/overlays/StyledModalHeadline';
import { StyledModalText } from '@/ui/overlays/StyledModalText';
import { StyledModalConnected } from './StyledModalConnected';

interface DialogButton {
  disabled?: boolean;
  labelKey: string;
  onPress: () => void;
  testId: string;
}

interface ConfirmDialogProps {
  /** The destructive choice. A notice has none. */
  confirm?: DialogButton;
  dismiss: DialogButton;
  headlineKey: string;
  /** Without it, only the buttons close the dialog. */
  onRequestClose?: () => void;
  testId?: string;
  text: string;
}

/** A confirmation or a notice. It is open for as long as it is rendered. */
export function ConfirmDialog({
  confirm,
  dismiss,
  headlineKey,
  text,
  ...props
}: ConfirmDialogProps) {
  const { translate } = useIntl();
  const renderButton = (
    { labelKey, ...button }: DialogButton,
    buttonType?: typeof BUTTON_TYPES.DESTRUCTIVE,
  ) => (
    <StyledButton {...button} buttonType={buttonType}>
      {translate(labelKey)}
    </StyledButton>
  );
  return (
    <StyledModalConnected {...props} visible>
      <StyledModalHeadline>{translate(headlineKey)}</StyledModalHeadline>
      <StyledModalText>{text}</StyledModalText>
      <StyledBottomButtonBar isSmall>
        {renderButton(dismiss)}
        {confirm && renderButton(confirm, BUTTON_TYPES.DESTRUCTIVE)}
      </StyledBottomButtonBar>
    </StyledModalConnected>
  );
}
