import { useContext, useEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { isDevelopment } from '@/core/config';
import { useIntl } from '@/intl/model/useIntl';
import { NAVIGATOR_MODULE_NAMES, NAVIGATOR_ROUTE_NAMES } from '@/navigation/model/names';
import { navigationService } from '@/navigation/model/navigationService';
import { isDebugToFileEnabled } from '@/platform/debugLog';
import { RateUsDevInfoConnected } from '@/rateUs/widgets/RateUsDevInfoConnected';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { openCopyrightLink, openTermsAndConditionsLink } from '@/ui/base/links';
import { Text } from '@/ui/base/Text';
import { ContractIcon } from '@/ui/icons/ContractIcon';
import { CopyrightIcon } from '@/ui/icons/CopyrightIcon';
import { DescriptionIcon } from '@/ui/icons/DescriptionIcon';
import { NetworkContext } from '@/ui/layout/OfflineNotice';
import { AppVersionConnected } from '../widgets/AppVersionConnected';
import { Navigation } from '../widgets/Navigation';
import { NavigationListItem } from '../widgets/NavigationListItem';
import { SettingsContent } from '../widgets/SettingsContent';

const { MORE_SCREEN_COPYRIGHT, MORE_SCREEN_DEBUG } = NAVIGATOR_ROUTE_NAMES;

/** Presses on the version that reveal the debug entry: enough not to happen by accident. */
const PRESSES_FOR_DEBUG = 4;

const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  return StyleSheet.create({
    foot: { flexGrow: 1, gap: gutter / 2, padding: 2 * gutter },
    copyright: { ...theme.fonts.label, color: theme.copyrightTextColor, textAlign: 'right' },
  });
};

export default function MoreAbout() {
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  const isConnected = useContext(NetworkContext);
  const [count, setCount] = useState(0);
  const [hasDebugLog, setHasDebugLog] = useState(false);

  useEffect(() => {
    isDebugToFileEnabled().then(setHasDebugLog);
  }, []);

  return (
    <SettingsContent
      onPressBack={() => navigationService.navigateToMain(NAVIGATOR_MODULE_NAMES.MORE_MODULE)}
      title={translate('mdx_about')}
    >
      <Navigation>
        <NavigationListItem
          disabled={!isConnected}
          Icon={ContractIcon}
          onPress={openTermsAndConditionsLink}
          text={translate('mdx_terms-and-conditions')}
        />
        <NavigationListItem
          disabled={!isConnected}
          Icon={CopyrightIcon}
          onPress={openCopyrightLink}
          text={translate('mdx_copyright')}
        />
        <NavigationListItem
          Icon={DescriptionIcon}
          isLink
          onPress={() => navigationService.navigate(MORE_SCREEN_COPYRIGHT)}
          text={translate('cvl_third_party_libraries')}
        />
        {(hasDebugLog || count >= PRESSES_FOR_DEBUG) && (
          <NavigationListItem
            Icon={DescriptionIcon}
            isLink
            onPress={() => navigationService.navigate(MORE_SCREEN_DEBUG)}
            text="Debug"
          />
        )}
      </Navigation>
      <Pressable
        accessible={false}
        onPress={() => setCount((presses) => presses + 1)}
        style={styles.foot}
        tabIndex={-1}
      >
        <Text style={styles.copyright}>© Halvex</Text>
        <AppVersionConnected />
        {isDevelopment() && <RateUsDevInfoConnected style={styles.copyright} />}
      </Pressable>
    </SettingsContent>
  );
}
