import { StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles } from '@/theme/ThemeContext';
import { SwitchToggle } from '@/ui/controls/SwitchToggle';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';

interface CommandSwitchProps {
  accessibilityLabel: string;
  disabled: boolean;
  isDimmed: boolean;
  onChange: (value: boolean) => void;
  text: string;
  value: boolean;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    line: { alignItems: 'center', flexDirection: 'row' },
    text: { flex: 1 },
    dimmed: { opacity: Number(theme.buttonDisabledOpacity) },
    // Keeps the row as high as one without a switch, and the track flush with the card's content.
    toggle: { marginRight: -4, marginVertical: -8 },
  });

/** A state and its switch. The knob follows `value` alone, so it returns when a command fails. */
export function CommandSwitch({ isDimmed, onChange, text, ...props }: CommandSwitchProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.line}>
      <StyledCardRowText style={[styles.text, isDimmed && styles.dimmed]}>{text}</StyledCardRowText>
      <SwitchToggle {...props} onPress={(value) => onChange(!value)} style={styles.toggle} />
    </View>
  );
}
