import { useIntl } from '@/intl/model/useIntl';
import { StyledModalConnected } from '@/navigation/widgets/StyledModalConnected';
import { BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { StyledBottomButtonBar } from '@/ui/controls/StyledBottomButtonBar';
import { StyledButton } from '@/ui/controls/StyledButton';
import { StyledModalHeadline } from '@/ui/overlays/StyledModalHeadline';
import { StyledModalText } from '@/ui/overlays/StyledModalText';

interface DisableClusteringDialogProps {
  onHide: (clusteringEnabled: boolean) => void;
}

export function DisableClusteringDialog({ onHide }: DisableClusteringDialogProps) {
  const { translate } = useIntl();
  return (
    <StyledModalConnected visible>
      <StyledModalHeadline>{translate('mdx_hold_on')}</StyledModalHeadline>
      <StyledModalText>{translate('cvl_disable_clustering_dialog_text')}</StyledModalText>
      <StyledBottomButtonBar isSmall>
        <StyledButton onPress={() => onHide(true)} testId="button-cancel">
          {translate('cvl_cancel')}
        </StyledButton>
        <StyledButton
          buttonType={BUTTON_TYPES.DESTRUCTIVE}
          onPress={() => onHide(false)}
          testId="button-deactivate"
        >
          {translate('cvl_deactivate')}
        </StyledButton>
      </StyledBottomButtonBar>
    </StyledModalConnected>
  );
}
