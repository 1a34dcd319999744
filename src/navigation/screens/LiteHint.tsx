/*
 * Renders one scrollable page: a logo, a headline, a hint with a support link set into its
 * sentence, and a button back to the login. The connection state comes from the store and disables
 * just the link, while the button stays pressable offline. The button dispatches
 * revokeAuthorization and nothing here navigates, so leaving the page depends on what that action
 * changes in the app's state.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { selectAppNetworkIsConnected } from '@/core/state/app';
import { useIntl } from '@/intl/model/useIntl';
import { revokeAuthorization } from '@/server/state/auth';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { CustomerSupportLink } from '@/ui/base/CustomerSupportLink';
import { StyledSafeAreaView } from '@/ui/base/StyledSafeAreaView';
import { Text } from '@/ui/base/Text';
import { StyledButtonPrimary } from '@/ui/controls/StyledButtonPrimary';
import { RovantaMobileIcon } from '@/ui/icons/RovantaMobileIcon';

/**
 * Defined outside the component so that useStyles receives the same function on each render.
 */
const createStyles = (theme: Theme) => {
  // Used doubled, both between the blocks and around them: a gutter of 8 gives a gap and a padding
  // of 16.
  const gutter = px(theme.gridGutter);
  return StyleSheet.create({
    screen: { backgroundColor: theme.authViewBackgroundColor },
    content: { gap: 2 * gutter, padding: 2 * gutter },
    logo: { height: 80 },
    headline: { ...theme.fonts.boldBigBody, color: theme.defaultTextColor },
    hint: theme.fonts.bigBody,
    buttons: { alignItems: 'flex-end' },
  });
};

/** The only screen of a lite account: it refers the user to customer support. */
export default function LiteHint() {
  const theme = useTheme();
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  const dispatch = useDispatch();
  // Read through a subscription, so the link becomes usable when the connection returns, without
  // reopening the screen.
  const isConnected = useSelector(selectAppNetworkIsConnected);
  return (
    <StyledSafeAreaView
      saveAreaViewBackgroundColor={theme.authViewBackgroundColor}
      style={styles.screen}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.logo}>
          <RovantaMobileIcon height="100%" width="100%" />
        </View>
        <Text accessibilityRole="header" style={styles.headline}>
          {translate('mdx_hold_on')}
        </Text>
        <Text style={styles.hint}>
          {translate('cvl_lite-account-hint', {
            customer_support: (
              <CustomerSupportLink disabled={!isConnected} key="link" style={styles.hint} />
            ),
          })}
        </Text>
        <View style={styles.buttons}>
          <StyledButtonPrimary
            onPress={() => dispatch(revokeAuthorization())}
            testId="button-continue"
          >
            {translate('cvl_back-to-login')}
          </StyledButtonPrimary>
        </View>
      </ScrollView>
    </StyledSafeAreaView>
  );
}
