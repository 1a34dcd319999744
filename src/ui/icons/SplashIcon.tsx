import { StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles } from '@/theme/ThemeContext';
import { RovantaOstvaleIcon } from './RovantaOstvaleIcon';

/** The centred logo. Needs no provider, because it is also the last-resort fallback. */
export function SplashIcon() {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.screen}>
      <View style={styles.logo}>
        <RovantaOstvaleIcon />
      </View>
    </View>
  );
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: theme.splashScreenBackgroundColor,
    },
    logo: { width: 265, height: 100 },
  });
