import { useEffect, useRef, useState } from 'react';
import {
  Keyboard,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { Touchable } from '@/ui/base/Touchable';
import { getTestId } from '@/ui/base/testId';
import { createFieldStyles } from '@/ui/controls/fieldStyles';
import { getMeridiem, getNumeralTimeValue, mask12HourTime, maskTime, to12HourTime } from './time';

interface TimeSelectorProps {
  accessibilityLabel?: string;
  disabled?: boolean;
  /** Shows the AM/PM toggle even in locales with a 24-hour clock. */
  isAMPMToggleVisible?: boolean;
  /** Receives "14:30", or "2:30 PM" when the AM/PM toggle is shown. */
  onChange?: (time: string) => void;
  onFocusChange?: (hasFocus: boolean) => void;
  placeholder?: string;
  style?: StyleProp<ViewStyle>;
  testId?: string;
  value?: string;
}

const INPUT_WIDTH = 75;
const MAX_FONT_SCALE = 1.6;

export function TimeSelector({
  accessibilityLabel,
  disabled = false,
  isAMPMToggleVisible = false,
  onChange,
  onFocusChange,
  placeholder = 'hh:mm',
  style,
  testId = 'time-selector',
  value = '',
}: TimeSelectorProps) {
  const fieldStyles = useStyles(createFieldStyles);
  const { textInputColor, textInputPlaceholderTextColor } = useTheme();
  const { formatTime, translate } = useIntl();
  const { fontScale } = useWindowDimensions();
  const width = INPUT_WIDTH * Math.min(fontScale, MAX_FONT_SCALE);
  const input = useRef<TextInputInstance>(null);
  const [hasFocus, setHasFocus] = useState(false);
  const [lastMeridiem, setLastMeridiem] = useState('AM');
  const meridiem = getMeridiem(value) ?? lastMeridiem;
  if (meridiem !== lastMeridiem) setLastMeridiem(meridiem);
  const hasMeridiem = isAMPMToggleVisible || !!getMeridiem(formatTime(Date.now()));
  const time = getNumeralTimeValue(value);

  useEffect(() => {
    // On Android, the back gesture closes the keyboard but leaves the focus in the field.
    const subscription = Keyboard.addListener('keyboardDidHide', () => input.current?.blur());
    return () => subscription.remove();
  }, []);

  const report = (text: string, nextMeridiem: string) =>
    onChange?.(hasMeridiem && text ? to12HourTime(text, nextMeridiem) : text);
  const changeFocus = (isFocused: boolean) => {
    setHasFocus(isFocused);
    onFocusChange?.(isFocused);
  };
  return (
    <View
      {...getTestId(testId)}
      style={[fieldStyles.frame, hasFocus && fieldStyles.frameFocus, styles.frame, style]}
    >
      <TextInput
        {...getTestId('text-input-mask')}
        accessibilityLabel={accessibilityLabel ?? placeholder}
        editable={!disabled}
        // Closes the number pad of iPhones. React Native's own label is always English.
        inputAccessoryViewButtonLabel={translate('cvl_done')}
        inputMode="numeric"
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        onBlur={() => changeFocus(false)}
        onChangeText={(text) => report((hasMeridiem ? mask12HourTime : maskTime)(text), meridiem)}
        onFocus={() => changeFocus(true)}
        placeholder={placeholder}
        placeholderTextColor={textInputPlaceholderTextColor}
        ref={input}
        returnKeyType="done"
        selectTextOnFocus
        style={[
          fieldStyles.input,
          styles.input,
          { minWidth: width, width },
          disabled && fieldStyles.inputDisabled,
        ]}
        value={time}
      />
      {hasMeridiem && (
        <Touchable
          disabled={disabled}
          onPress={() => {
            const other = meridiem === 'AM' ? 'PM' : 'AM';
            setLastMeridiem(other);
            report(time, other);
          }}
          style={fieldStyles.button}
          testId="am-pm-toggle-button"
        >
          <Text style={{ color: textInputColor }}>{meridiem}</Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'flex-start' },
  input: { flex: 0, paddingHorizontal: 0, textAlign: 'center' },
});
