import { useIntl } from '@/intl/model/useIntl';
import { ConfirmDialog } from '@/navigation/widgets/ConfirmDialog';

interface DisableClusteringDialogProps {
  onHide: (clusteringEnabled: boolean) => void;
}

export function DisableClusteringDialog({ onHide }: DisableClusteringDialogProps) {
  const { translate } = useIntl();
  return (
    <ConfirmDialog
      dismiss={{ labelKey: 'cvl_cancel', onPress: () => onHide(true), testId: 'button-cancel' }}
      confirm={{
        labelKey: 'cvl_deactivate',
        onPress: () => onHide(false),
        testId: 'button-deactivate',
      }}
      headlineKey="mdx_hold_on"
      text={translate('cvl_disable_clustering_dialog_text')}
    />
  );
}
