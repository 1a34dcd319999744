/*
 * Centres an empty state and the button below it as one group on the page.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyState } from './EmptyState';

interface EmptyStateWithActionProps extends Omit<ComponentProps<typeof EmptyState>, 'style'> {
  /** The button below the message. */
  children?: ReactNode;
}

export function EmptyStateWithAction({ children, ...props }: EmptyStateWithActionProps) {
  return (
    <View style={styles.page}>
      <EmptyState {...props} style={styles.reason} />
      {children}
    </View>
  );
}

/**
 * `reason` overrides the indicator's own `flexGrow: 1`. Otherwise the message would take up the
 * free height and push the button to the bottom.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', flexGrow: 1, justifyContent: 'center', paddingBottom: 20 },
  reason: { flexGrow: 0, width: '100%' },
});
