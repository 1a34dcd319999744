import { Animated, StyleSheet } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Touchable } from '@/ui/base/Touchable';

interface BottomSheetHandleProps {
  /** From 0 (compact) to 1 (full). */
  expansion: Animated.AnimatedInterpolation<number>;
  isExpanded: boolean;
  onPress: () => void;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    strip: {
      backgroundColor: theme.bottomSheetFullScreenBackgroundColor,
      flexDirection: 'row',
      height: 15,
      justifyContent: 'center',
      // Covers the seam above the header when the sheet rests between two pixels.
      marginBottom: -1,
      paddingTop: 7,
    },
    bar: {
      backgroundColor: theme.bottomSheetHandleBackgroundColor,
      borderRadius: px(theme.borderRadius),
      height: 3,
      marginHorizontal: -1.5,
      width: 18,
    },
  });

/** The grip of a sheet: a line that bends into a downward chevron as the sheet expands. */
export function BottomSheetHandle({ expansion, isExpanded, onPress }: BottomSheetHandleProps) {
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  return (
    <Touchable
      accessibilityLabel={translate(isExpanded ? 'cvl_collapse' : 'cvl_aria_show_details')}
      dimsOnPress={false}
      onPress={onPress}
      style={styles.strip}
      testId="bottom-sheet-handle"
    >
      {['25deg', '-25deg'].map((angle) => {
        const rotate = expansion.interpolate({ inputRange: [0, 1], outputRange: ['0deg', angle] });
        return <Animated.View key={angle} style={[styles.bar, { transform: [{ rotate }] }]} />;
      })}
    </Touchable>
  );
}
