/*
 * Holds the network state as a context and the banner that reads it. `Header` and `ImageHeader`
 * render the banner unconditionally, and it decides by itself whether to appear. Without a
 * provider the context is true, so there is no banner.
 */
import { createContext, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { CloudOffIcon } from '@/ui/icons/CloudOffIcon';

/** Whether the device is online; provided by the app root. */
export const NetworkContext = createContext(true);

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    bar: {
      alignItems: 'center',
      backgroundColor: theme.offlineNoticeBackgroundColor,
      flexDirection: 'row',
      gap: 6,
      justifyContent: 'center',
      minHeight: 20,
      paddingHorizontal: 8,
    },
    text: {
      ...theme.fonts.labelBold,
      color: theme.offlineNoticeTextColor,
      textTransform: 'uppercase',
    },
  });

/** A banner shown below the header while the device is offline. */
export function OfflineNotice() {
  const styles = useStyles(createStyles);
  const theme = useTheme();
  const { translate } = useIntl();
  // The context is read on every render, after the other hooks, and only its result is tested. A
  // change of the provided value renders the banner anew.
  if (useContext(NetworkContext)) return null;
  // The polite live region makes Android announce the banner without interrupting current speech.
  return (
    <View accessibilityLiveRegion="polite" accessibilityRole="alert" style={styles.bar}>
      <CloudOffIcon
        fill={theme.offlineNoticeTextColor}
        height={theme.offlineNoticeIconHeight}
        width={theme.offlineNoticeIconWidth}
      />
      <Text numberOfLines={1} style={styles.text}>
        {translate('cvl_no-internet-connection')}
      </Text>
    </View>
  );
}
