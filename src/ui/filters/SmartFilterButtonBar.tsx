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
  /** The number of items that match the filter. */
  count?: string;
  isResetButtonActive?: boolean;
  onReset?: () => void;
  onShow?: () => void;
}

/** The footer of a filter screen, with Reset and Show buttons. */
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
  // Reduced so that both buttons fit on a narrow phone in any language.
  button: { paddingHorizontal: 12 },
});
