import { StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles } from '@/theme/ThemeContext';
import { LoadingAnimation } from './LoadingAnimation';
import { getTestId } from './testId';

interface LoadingScreenProps {
  testId?: string;
}

export function LoadingScreen({ testId = 'loading-screen' }: LoadingScreenProps) {
  const styles = useStyles(createStyles);
  return (
    <View {...getTestId(testId)} accessibilityRole="progressbar" accessible style={styles.screen}>
      <LoadingAnimation style={styles.animation} />
    </View>
  );
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: theme.loadingScreenBackgroundColor,
    },
    animation: { width: 100 },
  });
