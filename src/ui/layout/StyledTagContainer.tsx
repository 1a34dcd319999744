import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Lays tags side by side, on as many lines as they need. */
export const StyledTagContainer = ({ children }: { children?: ReactNode }) => (
  <View style={styles.container}>{children}</View>
);

const styles = StyleSheet.create({
  container: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingVertical: 4 },
});
