import { type Ref, useImperativeHandle } from 'react';
import {
  TextInput as NativeTextInput,
  type TextInputProps as NativeTextInputProps,
  type StyleProp,
  type TextInputInstance,
  View,
  type ViewStyle,
} from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import { keepFocus } from '@/platform/keepFocus';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Touchable } from '@/ui/base/Touchable';
import { getTestId } from '@/ui/base/testId';
import { flushTypedText } from '@/ui/base/typedText';
import { useIconLabels } from '@/ui/base/useIconLabels';
import { useToggle } from '@/ui/base/useToggle';
import { PrivacyOffIcon } from '@/ui/icons/PrivacyOffIcon';
import { PrivacyOnIcon } from '@/ui/icons/PrivacyOnIcon';
import { ClearButton } from './ClearButton';
import { createFieldStyles } from './fieldStyles';
import { type TextFieldOptions, useTextField } from './useTextField';

type ForwardedProps = Pick<
  NativeTextInputProps,
  | 'accessibilityLabel'
  | 'autoCapitalize'
  | 'autoComplete'
  | 'autoCorrect'
  | 'importantForAutofill'
  | 'keyboardType'
  | 'maxLength'
  | 'onSubmitEditing'
  | 'returnKeyType'
  | 'selectTextOnFocus'
  | 'submitBehavior'
>;

export interface TextInputProps extends ForwardedProps, TextFieldOptions {
  disabled?: boolean;
  hasInputError?: boolean;
  hasInputWarning?: boolean;
  /** Values above 1 make the field multiline. */
  numberOfLines?: number;
  /** A translation key. */
  placeholder?: string;
  /** The native input, for managing focus. */
  ref?: Ref<TextInputInstance | null>;
  /** Masks the text and adds a button to reveal it. */
  secureTextEntry?: boolean;
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

export function TextInput({
  autoFocus,
  defaultValue,
  disabled = false,
  hasInputError = false,
  hasInputWarning = false,
  maxLength,
  numberOfLines = 1,
  onBlur,
  onChange,
  onChangeDelay,
  onFocus,
  onSubmitEditing,
  placeholder,
  ref,
  returnKeyType = 'go',
  secureTextEntry = false,
  style,
  testId = 'text-input',
  ...props
}: TextInputProps) {
  const styles = useStyles(createFieldStyles);
  const theme = useTheme();
  const { translate } = useIntl();
  const { showPassword } = useIconLabels();
  const [isHidden, toggleHidden] = useToggle(true);
  const isMultiline = numberOfLines > 1;
  const { clear, field, hasFocus, input } = useTextField({
    autoFocus,
    defaultValue,
    isMultiline,
    onBlur,
    onChange,
    onChangeDelay,
    onFocus,
  });
  useImperativeHandle<TextInputInstance | null, TextInputInstance | null>(ref, () => input.current);
  // On phones, `numberOfLines` is only a maximum.
  const minHeight = numberOfLines * theme.fonts.bigBody.lineHeight + 2 * px(theme.gridGutter);
  const PrivacyIcon = isHidden ? PrivacyOffIcon : PrivacyOnIcon;

  return (
    <View
      style={[
        styles.frame,
        hasFocus && styles.frameFocus,
        hasInputWarning && styles.frameWarning,
        hasInputError && styles.frameError,
        style,
      ]}
    >
      <NativeTextInput
        {...props}
        {...field}
        {...getTestId(testId)}
        editable={!disabled}
        // Closes the number pad of iPhones. React Native's own label is always English.
        inputAccessoryViewButtonLabel={translate('cvl_done')}
        // Phones ignore the delete key, or cut the text off, while it is over the limit.
        maxLength={maxLength && Math.max(maxLength, field.defaultValue?.length ?? 0)}
        multiline={isMultiline}
        numberOfLines={numberOfLines}
        onSubmitEditing={(event) => {
          onSubmitEditing?.(event);
          flushTypedText();
        }}
        placeholder={placeholder ? translate(placeholder) : ''}
        placeholderTextColor={theme.textInputPlaceholderTextColor}
        ref={input}
        returnKeyType={isMultiline ? 'default' : returnKeyType}
        secureTextEntry={secureTextEntry && isHidden}
        style={[
          styles.input,
          isMultiline && [styles.inputMultiline, { minHeight }],
          disabled && styles.inputDisabled,
        ]}
      />
      <ClearButton isVisible={hasFocus} onPress={clear} />
      {secureTextEntry && (
        <Touchable
          {...keepFocus}
          accessibilityLabel={showPassword}
          accessibilityRole="switch"
          accessibilityState={{ checked: !isHidden }}
          onPress={toggleHidden}
          style={styles.button}
          testId="privacy-button"
        >
          <PrivacyIcon fill={theme.searchBarFilterIconFill} height="24" width="24" />
        </Touchable>
      )}
    </View>
  );
}
