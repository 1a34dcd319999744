/*
 * Helps a user who cannot sign in, with a short checklist, a picture and an explanation of the app
 * in one scrolling column. The button bar is a sibling of the scroll view, so the way back to the
 * login stays in place while the text scrolls. The component holds no state and reads only the
 * connection status from the store.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { buildSettings } from '@/core/buildSettings';
import { selectAppNetworkIsConnected } from '@/core/state/app';
import { useIntl } from '@/intl/model/useIntl';
import { NAVIGATOR_MODULE_NAMES } from '@/navigation/model/names';
import { navigationService } from '@/navigation/model/navigationService';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { openProductsLink } from '@/ui/base/links';
import { StyledHyperlinkText } from '@/ui/base/StyledHyperlinkText';
import { Text } from '@/ui/base/Text';
import { BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { StyledBottomButtonBar } from '@/ui/controls/StyledBottomButtonBar';
import { StyledBottomButtonBarButton } from '@/ui/controls/StyledBottomButtonBarButton';
import { RovantaMobileIcon } from '@/ui/icons/RovantaMobileIcon';
import { ProductPicture } from './ProductPicture';

/**
 * The logo needs its fixed height because the icon fills 100% of its parent. The picture's height
 * follows from its width: a width of 320 gives 140, and 640 gives 280. The bullet has a fixed
 * width and the description takes the rest, so wrapped lines align with the first line of the tip
 * and not with the bullet.
 */
const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  return StyleSheet.create({
    content: { padding: 2 * gutter },
    logo: { height: 80, marginBottom: 2 * gutter },
    headline: {
      ...theme.fonts.extraSmallTitleBold,
      color: theme.settingsGroupHeadlineFontColor,
      marginBottom: 4,
      marginTop: 2 * gutter,
    },
    text: { color: theme.authViewTextColor, marginBottom: 4 },
    entry: { flexDirection: 'row' },
    bullet: { width: 14 },
    picture: { aspectRatio: 320 / 140, marginTop: 2 * gutter },
    description: { flex: 1, marginBottom: 4 },
  });
};

/**
 * Translation keys that also serve as React keys, so each may appear only once.
 */
const ADVICE = ['cvl_caps_lock_is_disabled', 'cvl_credentials_do_not_contain_white_space'];

/** Sign-in troubleshooting tips and a description of the app. */
export function CannotLoginConnected() {
  const styles = useStyles(createStyles);
  // Besides plain keys, it is given a link element for the `here_on_our_website` placeholder
  // below, so the link sits inside the translated sentence and its position can differ between
  // languages.
  const { translate } = useIntl();
  // Affects the website link alone, which is disabled without a connection; the tips and the
  // button stay usable offline.
  const isConnected = useSelector(selectAppNetworkIsConnected);
  return (
    <>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <View style={styles.logo}>
          <RovantaMobileIcon height="100%" width="100%" />
        </View>
        <Text accessibilityRole="header" style={styles.headline}>
          {translate('cvl_having_problems_logging_in')}
        </Text>
        <Text style={styles.text}>{translate('cvl_please_ensure_that')}</Text>
        {ADVICE.map((key) => (
          <View key={key} style={styles.entry}>
            <Text style={styles.bullet}>•</Text>
            <Text style={styles.description}>{translate(key)}</Text>
          </View>
        ))}
        <View style={styles.picture}>
          <ProductPicture />
        </View>
        <Text accessibilityRole="header" style={styles.headline}>
          {translate('cvl_not_sure_what_this_app_is_for')}
        </Text>
        <Text style={styles.text}>{translate('cvl_what_this_app_is_for_1')}</Text>
        <Text style={styles.text}>
          {translate('cvl_what_this_app_is_for_2', {
            here_on_our_website: (
              <StyledHyperlinkText
                disabled={!isConnected}
                key="link"
                onPress={openProductsLink}
                text={buildSettings.websiteUrl}
              />
            ),
          })}
        </Text>
      </ScrollView>
      <StyledBottomButtonBar>
        <StyledBottomButtonBarButton
          buttonType={BUTTON_TYPES.PRIMARY}
          onPress={() => navigationService.navigateToMain(NAVIGATOR_MODULE_NAMES.AUTH_MODULE)}
          testId="button-continue"
        >
          {translate('cvl_back-to-login')}
        </StyledBottomButtonBarButton>
      </StyledBottomButtonBar>
    </>
  );
}
