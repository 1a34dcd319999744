import { StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { FormGroup } from './FormGroup';
import { FormHint } from './FormHint';
import { FormLabel } from './FormLabel';
import { TextInput, type TextInputProps } from './TextInput';

interface TextControlProps
  extends Omit<TextInputProps, 'accessibilityLabel' | 'defaultValue' | 'hasInputError'> {
  /** The validation error; also highlights the field. */
  error?: string;
  hint?: string;
  label?: string;
  /** Shown after the field. */
  unit?: string;
  /** The initial value; the field is uncontrolled. */
  value?: string;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    row: { alignItems: 'center', flexDirection: 'row' },
    input: { flex: 1 },
    unit: { color: theme.textInputColor, marginLeft: px(theme.gridGutter) },
  });

/** A form's text field with its label, error, unit and hint. */
export function TextControl({
  error,
  hint,
  label,
  returnKeyType = 'done',
  style,
  unit,
  value,
  ...props
}: TextControlProps) {
  const styles = useStyles(createStyles);
  return (
    <FormGroup>
      <FormLabel error={error}>{label}</FormLabel>
      <View style={styles.row}>
        <TextInput
          {...props}
          accessibilityLabel={label}
          defaultValue={value}
          hasInputError={Boolean(error)}
          returnKeyType={returnKeyType}
          style={[styles.input, style]}
        />
        {Boolean(unit) && <Text style={styles.unit}>{unit}</Text>}
      </View>
      <FormHint isWarning={props.hasInputWarning}>{hint}</FormHint>
    </FormGroup>
  );
}
