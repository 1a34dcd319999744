import { StyleSheet, View } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import { StyledButton } from '@/ui/controls/StyledButton';
import { CloudOffIcon } from '@/ui/icons/CloudOffIcon';
import { EmptyState } from './EmptyState';

/** Shown in place of data that could not be loaded, which must never read as "nothing found". */
export function LoadFailure({ onRetry }: { onRetry?: () => void }) {
  const { translate } = useIntl();
  return (
    <View style={styles.page}>
      <EmptyState
        icon={CloudOffIcon}
        style={styles.reason}
        testId="load-failure"
        textKey="cvl_service_unavailable"
      />
      {onRetry && (
        <StyledButton onPress={() => onRetry()} testId="button-try-again">
          {translate('cvl_try_again')}
        </StyledButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', flexGrow: 1, justifyContent: 'center', paddingBottom: 20 },
  reason: { flexGrow: 0, width: '100%' },
});
