import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { createCardStyles } from '@/ui/layout/cardStyles';

interface SettingsCardRowProps {
  /** Extra content below the label. */
  children?: ReactNode;
  /** The switch or button beside the label. */
  control?: ReactNode;
  description?: string;
  /** Only dims the row; the caller must disable the control. */
  disabled?: boolean;
  label?: string;
  labelDescription?: string;
  showSeparator?: boolean;
  style?: StyleProp<ViewStyle>;
}

const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  return StyleSheet.create({
    description: { ...theme.fonts.label, color: theme.cardTextColor, marginBottom: gutter },
    labelDescription: { ...theme.fonts.label, color: theme.cardTextSmallColor },
    line: { alignItems: 'center', flexDirection: 'row', gap: gutter },
    label: { ...theme.fonts.bigBody, color: theme.cardTextColor, flex: 1 },
  });
};

/** A labelled setting on a card. */
export function SettingsCardRow({
  children,
  control,
  description,
  disabled = false,
  label,
  labelDescription,
  showSeparator = false,
  style,
}: SettingsCardRowProps) {
  const styles = useStyles(createStyles);
  const cardStyles = useStyles(createCardStyles);
  return (
    <View style={[disabled && cardStyles.disabled, style]}>
      {showSeparator && <View style={cardStyles.separator} />}
      {description ? <Text style={styles.description}>{description}</Text> : null}
      {labelDescription ? <Text style={styles.labelDescription}>{labelDescription}</Text> : null}
      {label && control ? (
        <View style={styles.line}>
          <Text style={styles.label}>{label}</Text>
          {control}
        </View>
      ) : null}
      {children}
    </View>
  );
}
