import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { config } from '@/core/config';
import { selectAppNetworkIsConnected } from '@/core/state/app';
import { isValidString } from '@/core/strings';
import { useIntl } from '@/intl/model/useIntl';
import { NAVIGATOR_ROUTE_NAMES } from '@/navigation/model/names';
import { navigationService } from '@/navigation/model/navigationService';
import {
  type AuthCredentials,
  requestAuthorization,
  selectAuthError,
  selectAuthErrorStatus,
  selectAuthIsSessionExpired,
  selectAuthLoginFormUser,
} from '@/server/state/auth';
import { selectLegalTermsTermsAndConditionsAccepted } from '@/settings/state/legalTerms';
import { AppVersionConnected } from '@/settings/widgets/AppVersionConnected';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { Touchable } from '@/ui/base/Touchable';
import { StyledButtonPrimary } from '@/ui/controls/StyledButtonPrimary';
import { RovantaMobileIcon } from '@/ui/icons/RovantaMobileIcon';
import { LEVELS, StyledToast } from '@/ui/overlays/StyledToast';
import { DeveloperPanel } from './DeveloperPanel';
import { LoginForm } from './LoginForm';
import { TermsAndConditionsConnected } from './TermsAndConditionsConnected';

const EMPTY_FORM: AuthCredentials = { accountName: '', isValid: false, password: '', userName: '' };
const REFUSALS: readonly (number | undefined)[] = [400, 401, 403];

const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  return StyleSheet.create({
    content: { flexGrow: 1, justifyContent: 'space-between', padding: 2 * gutter },
    logo: { alignItems: 'center', height: 80, marginVertical: 2 * gutter },
    login: { marginVertical: 2 * gutter },
    help: { alignSelf: 'center', padding: gutter },
    helpText: { ...theme.fonts.label, color: theme.linkTextColor, fontSize: 13 },
    version: { paddingBottom: gutter / 2, paddingRight: gutter },
  });
};

export function WelcomeConnected() {
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const error = useSelector(selectAuthError);
  const errorStatus = useSelector(selectAuthErrorStatus);
  const isSessionExpired = useSelector(selectAuthIsSessionExpired);
  const isConnected = useSelector(selectAppNetworkIsConnected);
  const areTermsAccepted = useSelector(selectLegalTermsTermsAndConditionsAccepted);
  const loginFormUser = useSelector(selectAuthLoginFormUser);
  const [credentials, setCredentials] = useState(EMPTY_FORM);
  const [isPanelOpen, setIsPanelOpen] = useState(false);

  const getErrorText = (): string => {
    if (!isValidString(error)) return '';
    if (!isConnected) return translate('cvl_please_check_your_internet_connection');
    return REFUSALS.includes(errorStatus)
      ? `${translate('cvl_login-credentials-incorrect')} (${error})`
      : translate('cvl_service_unavailable');
  };

  return (
    <>
      <ScrollView
        bounces={false}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
      >
        <View>
          <Touchable
            accessibilityLabel="ROVANTA.mobile"
            accessibilityRole={config.enableEnvironmentPicker ? 'button' : 'image'}
            disabled={!config.enableEnvironmentPicker}
            onPress={() => setIsPanelOpen(!isPanelOpen)}
            style={styles.logo}
            testId="environment-picker-opener"
          >
            <RovantaMobileIcon height="100%" width="100%" />
          </Touchable>
          {isPanelOpen && <DeveloperPanel onClose={() => setIsPanelOpen(false)} />}
          <LoginForm loginFormUser={loginFormUser} onChange={setCredentials} />
          <TermsAndConditionsConnected />
          <StyledButtonPrimary
            disabled={!areTermsAccepted || !credentials.isValid}
            onPress={() => dispatch(requestAuthorization(credentials))}
            style={styles.login}
            testId="button-continue"
          >
            {translate('cvl_login')}
          </StyledButtonPrimary>
        </View>
        <Touchable
          accessibilityRole="link"
          onPress={() => navigationService.navigate(NAVIGATOR_ROUTE_NAMES.AUTH_SCREEN_ABOUT)}
          style={styles.help}
          testId="button-cannot-logging"
        >
          <Text style={styles.helpText}>{translate('cvl_having_problems_logging_in')}</Text>
        </Touchable>
      </ScrollView>
      <AppVersionConnected displayShortVersion style={styles.version} />
      <StyledToast level={LEVELS.ERROR} text={getErrorText()} useStatusBarHeightOffset={false} />
      {isSessionExpired && !isValidString(error) && (
        // The session may have ended long before anybody looks at the screen.
        <StyledToast
          text={translate('app_session_expired')}
          timeout={Infinity}
          useStatusBarHeightOffset={false}
        />
      )}
    </>
  );
}
