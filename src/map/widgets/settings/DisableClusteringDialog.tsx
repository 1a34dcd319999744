import { useIntl } from '@/intl/model/useIntl';
import { ConfirmDialog } from '@/navigation/widgets/ConfirmDialog';
import { BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { StyledButton } from '@/ui/controls/StyledButton';

interface DisableClusteringDialogProps {
  onHide: (clusteringEnabled: boolean) => void;
}

export function DisableClusteringDialog({ onHide }: DisableClusteringDialogProps) {
  const { translate } = useIntl();
  return (
    <ConfirmDialog headlineKey="mdx_hold_on" text={translate('cvl_disable_clustering_dialog_text')}>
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
    </ConfirmDialog>
  );
}
