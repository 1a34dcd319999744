import { StyleSheet, View } from 'react-native';
import { StyledSpinner, type StyledSpinnerProps } from './StyledSpinner';

/** A spinner centred in the remaining space. */
export const StyledLoadingIndicator = (props: StyledSpinnerProps) => (
  <View style={styles.container}>
    <StyledSpinner {...props} />
  </View>
);

const styles = StyleSheet.create({
  container: { alignItems: 'center', flexGrow: 1, justifyContent: 'center' },
});
