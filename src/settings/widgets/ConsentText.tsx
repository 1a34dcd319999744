import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles } from '@/theme/ThemeContext';
import { PrivacyPolicyLink } from '@/ui/base/PrivacyPolicyLink';
import { Text } from '@/ui/base/Text';
import { NetworkContext } from '@/ui/layout/OfflineNotice';

const createStyles = (theme: Theme) =>
  StyleSheet.create({ text: { ...theme.fonts.regularBody, color: theme.cardTextSmallColor } });

/** A text that links to the privacy policy. */
export function ConsentText({ textKey }: { textKey: string }) {
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  const isConnected = useContext(NetworkContext);
  return (
    <Text style={styles.text}>
      {translate(textKey, {
        privacy_policy: <PrivacyPolicyLink disabled={!isConnected} key="link" />,
      })}
    </Text>
  );
}
