import { StyleSheet, View } from 'react-native';
import { publish } from '@/core/eventBus';
import { NAVIGATION_PRESSED_WHEN_FOCUSED } from '@/core/topics';
import { useIntl } from '@/intl/model/useIntl';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Touchable } from '@/ui/base/Touchable';
import { getTestId } from '@/ui/base/testId';
import { navigationService } from '../model/navigationService';
import { getTab, isRegisteredModule } from '../model/tabs';
import { ModuleBadge } from './ModuleBadge';

interface TabBarButtonProps {
  isFocused: boolean;
  moduleName: string;
}

const ICON_SIZE = 25;

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    button: {
      backgroundColor: theme.navigationTabBarIconBackgroundInactive,
      flex: 1,
      height: px(theme.navigationTabBarHeight),
    },
    focused: { backgroundColor: theme.navigationTabBarIconBackgroundActive },
    icon: { alignItems: 'center', flex: 1, flexDirection: 'row', justifyContent: 'center' },
    // Zero width keeps the icon centred.
    badgeHolder: { height: ICON_SIZE, width: 0 },
    badge: { left: -10, position: 'absolute', top: -6 },
  });

export function TabBarButton({ isFocused, moduleName }: TabBarButtonProps) {
  const theme = useTheme();
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  const tab = getTab(moduleName);
  if (!tab || !isRegisteredModule(moduleName)) return null;
  return (
    <Touchable
      accessibilityHint={translate('cvl_aria_navigate_to_new_screen')}
      accessibilityLabel={translate(tab.title)}
      accessibilityRole="tab"
      accessibilityState={{ selected: isFocused }}
      onPress={() => {
        if (isFocused) publish(NAVIGATION_PRESSED_WHEN_FOCUSED);
        else navigationService.navigateToMain(moduleName, false);
      }}
      style={[styles.button, isFocused && styles.focused]}
      testId={`tab-bar-button-${moduleName}`}
    >
      <View {...getTestId(`navigation-tab-bar-icon-${moduleName}`)} style={styles.icon}>
        <tab.Icon
          fill={isFocused ? theme.navigationTabBarIconActive : theme.navigationTabBarIconInactive}
          height={String(ICON_SIZE)}
          width={String(ICON_SIZE)}
        />
        <View style={styles.badgeHolder}>
          <View style={styles.badge}>
            <ModuleBadge moduleName={moduleName} />
          </View>
        </View>
      </View>
    </Touchable>
  );
}
