import { StyleSheet, View } from 'react-native';
import { StyledSpinner, type StyledSpinnerProps } from './StyledSpinner';

/** A spinner in the middle of the room that is left. */
export const StyledLoadingIndicator = (props: StyledSpinnerProps) => (
  <View style={styles.container}>
    <StyledSpinner {...props} />
  </View>
);

const styles = StyleSheet.create({
  container: { alignItems: 'center', flexGrow: 1, justifyContent: 'center' },
});
