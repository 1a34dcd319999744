import { useIntl } from '@/intl/model/useIntl';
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
      dismiss={{ labelKey: 'cvl_cancel', onPress: onCancel, testId: 'button-cancel' }}
      confirm={{ labelKey: 'rv_discard', onPress: onDiscard, testId: 'button-discard' }}
      headlineKey="cvl_unsaved-changes"
      onRequestClose={onCancel}
      testId={testId}
      text={translate('cvl_unsaved-changes-text')}
    />
  );
}
