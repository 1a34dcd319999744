import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { selectMeSub } from '@/account/state/me';
import { selectSettingsCoBrandingStyle } from '@/account/state/settings';
import { isDevelopment } from '@/core/config';
import { useIntl } from '@/intl/model/useIntl';
import { NAVIGATOR_ROUTE_NAMES } from '@/navigation/model/names';
import { navigationService } from '@/navigation/model/navigationService';
import { getTab } from '@/navigation/model/tabs';
import { selectNavigationMoreMenuItems } from '@/navigation/state/tabs';
import { ModuleBadge } from '@/navigation/widgets/ModuleBadge';
import { selectRateUsMenuVisible, toggleRateUsDialogVisibility } from '@/rateUs/state/rateUs';
import { revokeAuthorization } from '@/server/state/auth';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { StyledSafeAreaView } from '@/ui/base/StyledSafeAreaView';
import { sendFeedback } from '@/ui/base/sendFeedback';
import { Touchable } from '@/ui/base/Touchable';
import { useToggle } from '@/ui/base/useToggle';
import { HelpIcon } from '@/ui/icons/HelpIcon';
import { MailIcon } from '@/ui/icons/MailIcon';
import { StarsIcon } from '@/ui/icons/StarsIcon';
import { NetworkContext, OfflineNotice } from '@/ui/layout/OfflineNotice';
import { READABLE_WIDTH, StyledTabContent } from '@/ui/layout/StyledTabContent';
import { DeveloperEntriesConnected } from '../widgets/DeveloperEntriesConnected';
import { InitialsConnected } from '../widgets/InitialsConnected';
import { Navigation } from '../widgets/Navigation';
import { NavigationListItem } from '../widgets/NavigationListItem';

const TEST_ID = 'more-navigation-list-item';

const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  return StyleSheet.create({
    head: { backgroundColor: theme.moreViewBackgroundColor, padding: 1.5 * gutter },
    user: { alignSelf: 'center', maxWidth: READABLE_WIDTH, width: '100%' },
  });
};

/** The More menu: the user, the modules that do not fit in the tab bar, and app-wide entries. */
export default function MoreMain() {
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const isConnected = useContext(NetworkContext);
  const modules = useSelector(selectNavigationMoreMenuItems);
  const isRateUsOffered = useSelector(selectRateUsMenuVisible);
  const user = useSelector(selectMeSub);
  const coBrandingStyle = useSelector(selectSettingsCoBrandingStyle);
  const [areDeveloperEntriesShown, toggleDeveloperEntries] = useToggle();

  return (
    <StyledSafeAreaView>
      <View style={styles.head}>
        {isDevelopment() ? (
          <Touchable onPress={toggleDeveloperEntries} style={styles.user}>
            <InitialsConnected />
          </Touchable>
        ) : (
          <View style={styles.user}>
            <InitialsConnected />
          </View>
        )}
      </View>
      <OfflineNotice />
      <StyledTabContent isScrollView>
        <Navigation>
          {modules.map((name) => {
            const tab = getTab(name);
            return (
              tab && (
                <NavigationListItem
                  badge={<ModuleBadge moduleName={name} />}
                  Icon={tab.Icon}
                  isLink
                  key={name}
                  onPress={() => navigationService.navigateToMain(name)}
                  testId={`${TEST_ID}-${name === 'objects' ? 'vehicles' : name}`}
                  text={translate(tab.title)}
                />
              )
            );
          })}
        </Navigation>
        <Navigation>
          <NavigationListItem
            Icon={MailIcon}
            onPress={() => sendFeedback(user, coBrandingStyle)}
            testId={`${TEST_ID}-feedback`}
            text={translate('cvl_send_feedback')}
          />
          {isRateUsOffered && (
            <NavigationListItem
              Icon={StarsIcon}
              onPress={() => dispatch(toggleRateUsDialogVisibility(true))}
              testId={`${TEST_ID}-rate-us`}
              text={translate('cvl_rate_us_menu')}
            />
          )}
          <NavigationListItem
            Icon={HelpIcon}
            isLink
            onPress={() => navigationService.navigate(NAVIGATOR_ROUTE_NAMES.MORE_SCREEN_ABOUT)}
            testId={`${TEST_ID}-about`}
            text={translate('mdx_about')}
          />
        </Navigation>
        <Navigation>
          <NavigationListItem
            disabled={!isConnected}
            onPress={() => dispatch(revokeAuthorization())}
            testId={`${TEST_ID}-logout`}
            text={translate('cvl_logout')}
          />
        </Navigation>
        {areDeveloperEntriesShown && <DeveloperEntriesConnected />}
      </StyledTabContent>
    </StyledSafeAreaView>
  );
}
