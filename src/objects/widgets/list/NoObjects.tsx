import { StyleSheet, View } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import { StyledButton } from '@/ui/controls/StyledButton';
import { NoObjectData } from '../NoObjectData';

interface NoObjectsProps {
  /** The fleet has not loaded. */
  isUnknown: boolean;
  /** There are objects, but none matches the filter or search. */
  isNothingFound: boolean;
  onReset: () => void;
  onRetry: () => void;
}

/** Explains why the list is empty and offers a retry or a reset. */
export function NoObjects({ isNothingFound, isUnknown, onReset, onRetry }: NoObjectsProps) {
  const { translate } = useIntl();
  return (
    <View style={styles.page}>
      <NoObjectData style={styles.reason} text="cvl_no_vehicles" />
      {isUnknown && (
        <StyledButton onPress={onRetry} testId="objects-list-retry">
          {translate('cvl_try_again')}
        </StyledButton>
      )}
      {!isUnknown && isNothingFound && (
        <StyledButton onPress={onReset} testId="objects-list-reset">
          {translate('mdx_reset')}
        </StyledButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', flexGrow: 1, justifyContent: 'center', paddingBottom: 20 },
  reason: { flexGrow: 0, width: '100%' },
});
