import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Holds a strip of tabs and the page of the tab that is chosen. */
export const StyledTabContainer = ({ children }: { children: ReactNode }) => (
  <View style={styles.container}>{children}</View>
);

const styles = StyleSheet.create({ container: { flex: 1 } });
