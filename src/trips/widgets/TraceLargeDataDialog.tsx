import { useIntl } from '@/intl/model/useIntl';
import { ConfirmDialog } from '@/navigation/widgets/ConfirmDialog';

export function TraceLargeDataDialog({ onClose }: { onClose: (proceed: boolean) => void }) {
  const { translate } = useIntl();
  return (
    <ConfirmDialog
      dismiss={{ labelKey: 'cvl_cancel', onPress: () => onClose(false), testId: 'button-cancel' }}
      confirm={{
        labelKey: 'cvl_continue',
        onPress: () => onClose(true),
        testId: 'button-continue',
      }}
      headlineKey="mdx_hold_on"
      onRequestClose={() => onClose(false)}
      testId="trace-large-data-dialog"
      text={translate('cvl_show_large_data_dialog_text')}
    />
  );
}
