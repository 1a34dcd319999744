import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Wraps a tab strip and the selected tab's content. */
export const StyledTabContainer = ({ children }: { children: ReactNode }) => (
  <View style={styles.container}>{children}</View>
);

const styles = StyleSheet.create({ container: { flex: 1 } });
