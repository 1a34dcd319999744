import { StyleSheet } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import { BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { StyledBottomButtonBar } from '@/ui/controls/StyledBottomButtonBar';
import { StyledButton } from '@/ui/controls/StyledButton';

interface SmartFilterButtonBarProps {
  buttonApplyStringCode?: string;
  buttonApplyTestId?: string;
  buttonResetStringCode?: string;
  buttonResetTestId?: string;
  /** How many entries pass the filter. */
  count?: string;
  isResetButtonActive?: boolean;
  onReset?: () => void;
  onShow?: () => void;
}

/** The foot of every filter screen: back to how it was, or on to what passes the filter. */
export function SmartFilterButtonBar({
  buttonApplyStringCode = 'mdx_show',
  buttonApplyTestId = 'button-show',
  buttonResetStringCode = 'mdx_reset',
  buttonResetTestId = 'button-reset',
  count,
  isResetButtonActive = false,
  onReset,
  onShow,
}: SmartFilterButtonBarProps) {
  const { translate } = useIntl();
  const hasReset = isResetButtonActive && buttonResetStringCode !== '';
  const show = buttonApplyStringCode && translate(buttonApplyStringCode);
  return (
    <StyledBottomButtonBar style={hasReset && styles.apart}>
      {hasReset && (
        <StyledButton onPress={() => onReset?.()} style={styles.button} testId={buttonResetTestId}>
          {translate(buttonResetStringCode)}
        </StyledButton>
      )}
      <StyledButton
        buttonType={BUTTON_TYPES.PRIMARY}
        onPress={() => onShow?.()}
        style={styles.button}
        testId={buttonApplyTestId}
      >
        {show && count ? `${show} (${count})` : show}
      </StyledButton>
    </StyledBottomButtonBar>
  );
}

const styles = StyleSheet.create({
  apart: { justifyContent: 'space-between' },
  // Both have room on a narrow phone, whatever the language and the count.
  button: { paddingHorizontal: 12 },
});
