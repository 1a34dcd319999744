import { type ReactNode, useEffect } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { useIntl } from '@/intl/model/useIntl';
import { interceptBrowserBack } from '@/platform/browserHistory';
import { COLORS } from '@/theme/colors';
import { useTheme } from '@/theme/ThemeContext';
import { Touchable } from '@/ui/base/Touchable';
import { getTestId } from '@/ui/base/testId';
import { useLatest } from '@/ui/base/useLatest';
import { StyledKeyboardAvoidingView } from '@/ui/controls/StyledKeyboardAvoidingView';
import { CrossIcon } from '@/ui/icons/CrossIcon';
import { ModalWindow } from './ModalWindow';

interface FullScreenDialogProps {
  children: ReactNode;
  /** Called by the close button, the back button of the system or the browser, and Escape. */
  onClose: () => void;
  testId: string;
  /** Rendered on top, because the dialog hides everything outside it. */
  toast?: ReactNode;
}

/** Covers the whole app, including the tab bar, for as long as it is mounted. */
export function FullScreenDialog({ children, onClose, testId, toast }: FullScreenDialogProps) {
  const theme = useTheme();
  const { translate } = useIntl();
  const backgroundColor = theme.styledWizardBackgroundColor;
  const latest = useLatest(onClose);
  useEffect(() => interceptBrowserBack(() => latest.current()), [latest]);
  return (
    <ModalWindow onRequestClose={onClose}>
      <StatusBar barStyle={backgroundColor === COLORS.WHITE ? 'dark-content' : 'light-content'} />
      <SafeAreaProvider>
        <View {...getTestId(testId)} style={styles.page}>
          <StyledKeyboardAvoidingView
            saveAreaViewBackgroundColor={backgroundColor}
            style={{ backgroundColor }}
          >
            <Touchable
              accessibilityLabel={translate('mdx_close')}
              onPress={() => onClose()}
              style={styles.close}
              testId={`${testId}-close-button`}
            >
              <CrossIcon fill={theme.styledWizardCloseButtonIconFill} height="28" width="28" />
            </Touchable>
            {children}
          </StyledKeyboardAvoidingView>
        </View>
        {toast}
      </SafeAreaProvider>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  close: { alignSelf: 'flex-end', padding: 12 },
});
