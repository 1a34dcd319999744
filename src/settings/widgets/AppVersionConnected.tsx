import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { config, isDevelopment } from '@/core/config';
import { combineStrings } from '@/core/strings';
import { useIntl } from '@/intl/model/useIntl';
import { getBuildNumber, getVersion } from '@/platform/device';
import { selectAuthKeycloak } from '@/server/state/auth';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles } from '@/theme/ThemeContext';
import { SelectableText } from '@/ui/base/SelectableText';

interface AppVersionProps {
  displayShortVersion?: boolean;
  style?: StyleProp<TextStyle>;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    version: { ...theme.fonts.label, color: theme.versionTextColor, textAlign: 'right' },
  });

/** Build flags for developers. An upper-case letter means that the flag is on. */
const getFlags = (keycloak: boolean): string =>
  `(${config.debug ? 'D' : 'd'}${config.enableEnvironmentPicker ? 'E' : 'e'}${
    config.enableFileLogger ? 'F' : 'f'
  }${keycloak ? 'K' : 'k'})`;

export function AppVersionConnected({ displayShortVersion = false, style }: AppVersionProps) {
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  const keycloak = useSelector(selectAuthKeycloak);
  const flags = !displayShortVersion && isDevelopment() ? getFlags(keycloak) : '';
  const version = combineStrings([getVersion(), getBuildNumber(), flags], ' - ');
  if (!version) return null;
  return (
    <SelectableText style={[styles.version, style]}>
      {displayShortVersion ? version : `${translate('cvl_app_version')}: ${version}`}
    </SelectableText>
  );
}
