import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { replacePlaceholders } from '@/intl/model/translate';
import { useTheme } from '@/theme/ThemeContext';
import { SelectableText } from '@/ui/base/SelectableText';
import { StyledHyperlinkText } from '@/ui/base/StyledHyperlinkText';
import { BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { StyledBottomButtonBar } from '@/ui/controls/StyledBottomButtonBar';
import { StyledButton } from '@/ui/controls/StyledButton';
import { StyledFloatingActionButton } from '@/ui/controls/StyledFloatingActionButton';
import { StyledFloatingActionButtonItem } from '@/ui/controls/StyledFloatingActionButtonItem';
import { BellIcon } from '@/ui/icons/BellIcon';
import { MailIcon } from '@/ui/icons/MailIcon';
import { StyledModal } from '@/ui/overlays/StyledModal';
import { StyledModalHeadline } from '@/ui/overlays/StyledModalHeadline';
import { StyledModalText } from '@/ui/overlays/StyledModalText';
import { LEVELS, StyledToast } from '@/ui/overlays/StyledToast';
import { Specimen } from './Specimen';

const SENTENCE = 'Read our {$link} before you go on; {$offline} needs a connection.';
const DIALOG = {
  open: 'Open a dialog',
  headline: 'Unsaved changes',
  text: 'Your changes have not been saved. Do you want to leave the form?',
  stay: 'Stay',
  leave: 'Discard',
};

export function OverlaysSection() {
  const { floatingActionButtonItemIconFillColor: fill } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const [toast, setToast] = useState<LEVELS>();
  const close = () => setIsOpen(false);
  return (
    <View style={styles.screen}>
      <Specimen title="Links">
        <SelectableText>
          {replacePlaceholders(SENTENCE, {
            link: <StyledHyperlinkText key="link" text="privacy policy" />,
            offline: <StyledHyperlinkText disabled key="offline" text="this page" />,
          })}
        </SelectableText>
      </Specimen>
      <Specimen title="Dialog">
        <StyledButton onPress={() => setIsOpen(true)} testId="open-dialog">
          {DIALOG.open}
        </StyledButton>
        <StyledModal testId="dialog" visible={isOpen}>
          <StyledModalHeadline>{DIALOG.headline}</StyledModalHeadline>
          <StyledModalText>{DIALOG.text}</StyledModalText>
          <StyledBottomButtonBar isSmall>
            <StyledButton onPress={close}>{DIALOG.stay}</StyledButton>
            <StyledButton buttonType={BUTTON_TYPES.DESTRUCTIVE} onPress={close}>
              {DIALOG.leave}
            </StyledButton>
          </StyledBottomButtonBar>
        </StyledModal>
      </Specimen>
      <Specimen title="Toasts">
        <View style={styles.row}>
          {Object.values(LEVELS).map((level) => (
            <StyledButton key={level} onPress={() => setToast(level)} testId={`toast-${level}`}>
              {level}
            </StyledButton>
          ))}
        </View>
      </Specimen>
      {toast && (
        <StyledToast
          key={toast}
          level={toast}
          onClose={() => setToast(undefined)}
          text="These credentials do not seem to be correct. Please try again."
        />
      )}
      <StyledFloatingActionButton>
        <StyledFloatingActionButtonItem
          label="Mark all as read"
          onRenderIcon={() => <BellIcon fill={fill} height="26" width="26" />}
        />
        <StyledFloatingActionButtonItem
          hideOnPress
          label="New message"
          onRenderIcon={() => <MailIcon fill={fill} height="26" width="26" />}
        />
      </StyledFloatingActionButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  screen: { flexGrow: 1, minHeight: 560 },
});
