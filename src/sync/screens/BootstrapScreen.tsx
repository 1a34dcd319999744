import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { selectControlFlagsAreKnown } from '@/account/state/controlFlags';
import { useIntl } from '@/intl/model/useIntl';
import { revokeAuthorization } from '@/server/state/auth';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { LoadingScreen } from '@/ui/base/LoadingScreen';
import { Text } from '@/ui/base/Text';
import { StyledButton } from '@/ui/controls/StyledButton';
import { StyledButtonPrimary } from '@/ui/controls/StyledButtonPrimary';
import { bootstrap, selectIsBootstrapping } from '../state/bootstrap';

interface BootstrapScreenProps {
  children: ReactNode;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    failure: {
      alignItems: 'center',
      backgroundColor: theme.loadingScreenBackgroundColor,
      flex: 1,
      gap: 2 * px(theme.gridGutter),
      justifyContent: 'center',
      padding: 4 * px(theme.gridGutter),
    },
    text: { ...theme.fonts.bigBody, textAlign: 'center' },
  });

/** Loads what the signed-in app depends on, then shows the app. */
export function BootstrapScreen({ children }: BootstrapScreenProps) {
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const isBootstrapping = useSelector(selectIsBootstrapping);
  const areRightsKnown = useSelector(selectControlFlagsAreKnown);
  useEffect(() => {
    dispatch(bootstrap());
  }, [dispatch]);

  if (isBootstrapping) return <LoadingScreen />;
  // Nothing can be shown without the permissions, and a failed request leaves them unknown.
  if (areRightsKnown) return children;
  return (
    <View style={styles.failure}>
      <Text style={styles.text}>{translate('cvl_service_unavailable')}</Text>
      <StyledButtonPrimary onPress={() => dispatch(bootstrap())} testId="button-try-again">
        {translate('cvl_try_again')}
      </StyledButtonPrimary>
      <StyledButton onPress={() => dispatch(revokeAuthorization())} testId="button-logout">
        {translate('cvl_logout')}
      </StyledButton>
    </View>
  );
}
