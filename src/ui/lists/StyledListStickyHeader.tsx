import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { Touchable } from '@/ui/base/Touchable';
import { StyledBadge } from '@/ui/layout/StyledBadge';

interface StyledListStickyHeaderProps {
  /** A count shown after the title. */
  badge1?: string;
  icon2?: ReactNode;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  text1?: string;
  /** Shown at the trailing edge. */
  text2?: string;
}

const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  return StyleSheet.create({
    bar: {
      alignItems: 'center',
      backgroundColor: theme.listStickyHeaderBackgroundColor,
      flexDirection: 'row',
      gap: gutter,
      justifyContent: 'space-between',
      minHeight: 30,
      paddingHorizontal: gutter,
      paddingVertical: 4,
    },
    barPressable: { minHeight: 44 },
    part: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: gutter },
    action: { flexShrink: 0, gap: 0 },
    text: {
      ...theme.fonts.boldRegularBody,
      color: theme.listStickyHeaderColor,
      flexShrink: 1,
    },
  });
};

export function StyledListStickyHeader({
  badge1,
  icon2,
  onPress,
  style,
  text1 = '',
  text2 = '',
}: StyledListStickyHeaderProps) {
  const styles = useStyles(createStyles);
  const content = (
    <>
      <View style={styles.part}>
        <Text numberOfLines={onPress ? 2 : 1} style={styles.text}>
          {text1}
        </Text>
        {badge1 ? <StyledBadge number={badge1} /> : null}
      </View>
      {text2 || icon2 ? (
        <View style={[styles.part, onPress && styles.action]}>
          <Text numberOfLines={1} style={styles.text}>
            {text2}
          </Text>
          {icon2}
        </View>
      ) : null}
    </>
  );
  return onPress ? (
    <Touchable onPress={() => onPress()} style={[styles.bar, styles.barPressable, style]}>
      {content}
    </Touchable>
  ) : (
    <View accessibilityRole="header" style={[styles.bar, style]}>
      {content}
    </View>
  );
}
