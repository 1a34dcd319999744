import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** A wrapping row of tags. */
export const StyledTagContainer = ({ children }: { children?: ReactNode }) => (
  <View style={styles.container}>{children}</View>
);

const styles = StyleSheet.create({
  container: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingVertical: 4 },
});
