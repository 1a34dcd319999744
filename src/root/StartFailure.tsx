import { StyleSheet, View } from 'react-native';
import { translate } from '@/intl/model/translate';
import { defaultTheme } from '@/theme/defaultTheme';
import { Text } from '@/ui/base/Text';
import { StyledButton } from '@/ui/controls/StyledButton';

interface StartFailureProps {
  onRetry: () => void;
}

const styles = StyleSheet.create({
  screen: {
    alignItems: 'center',
    backgroundColor: defaultTheme.loadingScreenBackgroundColor,
    flex: 1,
    justifyContent: 'center',
  },
});

/** Shown when the store could not be created. */
export const StartFailure = ({ onRetry }: StartFailureProps) => (
  <View style={styles.screen}>
    <Text>{translate('cvl_service_unavailable')}</Text>
    <StyledButton onPress={onRetry}>{translate('cvl_try_again')}</StyledButton>
  </View>
);
