import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';

interface IconValueProps {
  detail?: string;
  icon: ReactElement;
  value: string;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    row: { alignItems: 'center', flexDirection: 'row', gap: px(theme.gridGutter) },
    lines: { flex: 1 },
    value: { ...theme.fonts.bigBody, color: theme.textInputColor },
    detail: { color: theme.textInputColor },
  });

/** A picked value beside its badge. */
export function IconValue({ detail, icon, value }: IconValueProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.row}>
      {icon}
      <View style={styles.lines}>
        <Text numberOfLines={1} style={styles.value}>
          {value}
        </Text>
        {detail ? (
          <Text numberOfLines={1} style={styles.detail}>
            {detail}
          </Text>
        ) : null}
      </View>
    </View>
  );
}
