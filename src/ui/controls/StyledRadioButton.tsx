import { StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles } from '@/theme/ThemeContext';

const createStyles = (theme: Theme) => {
  const circle = { borderColor: theme.radioButtonBorderColor, borderWidth: 1 };
  return StyleSheet.create({
    ring: {
      ...circle,
      alignItems: 'center',
      borderRadius: 11,
      height: 22,
      justifyContent: 'center',
      width: 22,
    },
    dot: {
      ...circle,
      backgroundColor: theme.radioButtonDeselectedColor,
      borderRadius: 7,
      height: 14,
      width: 14,
    },
    dotChecked: { backgroundColor: theme.radioButtonSelectedColor },
  });
};

/** Display only: the enclosing row handles presses. */
export function StyledRadioButton({ checked = false }: { checked?: boolean }) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.ring}>
      <View style={[styles.dot, checked && styles.dotChecked]} />
    </View>
  );
}
