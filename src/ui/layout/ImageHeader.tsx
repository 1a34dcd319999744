/*
 * Lays out an icon and up to three single-line texts in a `HeaderBar`, with the offline notice
 * below. In contrast to `Header`, the caller decides about the arrow, and `onPress` works even
 * where `BackContext` is undefined. The accessibility texts and `disabled` are not read here but
 * passed on to the bar.
 */
import { type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { getTestId } from '@/ui/base/testId';
import { BackContext } from './BackContext';
import { HeaderBar, MAX_TITLE_FONT_SCALE } from './HeaderBar';
import { OfflineNotice } from './OfflineNotice';

interface ImageHeaderProps {
  accessibilityHint?: string;
  accessibilityLabel?: string;
  allowFontScaling?: boolean;
  disabled?: boolean;
  icon?: ReactNode;
  /**
   * Takes precedence over the context's back action. If there is neither, the bar is not pressable
   * and has no arrow, whatever `showBackButton` says.
   */
  onPress?: () => void;
  /**
   * False removes only the arrow; a press on the bar still calls the handler.
   */
  showBackButton?: boolean;
  style?: StyleProp<ViewStyle>;
  subTitle?: string;
  superTitle?: string;
  testId?: string;
  title?: string;
}

const createStyles = (theme: Theme) => {
  // Converted once, as the gap and both side paddings use the same number.
  const gutter = px(theme.gridGutter);
  // `content` has no left padding because the arrow's column already keeps it off the edge.
  // `contentWithoutArrow` adds the padding when the arrow is hidden.
  return StyleSheet.create({
    header: { backgroundColor: theme.headerBackgroundColor },
    content: {
      alignItems: 'center',
      flex: 1,
      flexDirection: 'row',
      gap: gutter,
      paddingRight: gutter,
      paddingVertical: 6,
    },
    contentWithoutArrow: { paddingLeft: gutter },
    texts: { flex: 1, justifyContent: 'center' },
    title: { ...theme.fonts.mediumTitle, color: theme.headerTextColor },
    line: { ...theme.fonts.smallTitleRegular, color: theme.headerTextColor },
  });
};

/** The header of a detail screen: an icon, a title and optional lines above and below it. */
export function ImageHeader({
  allowFontScaling,
  icon,
  onPress,
  showBackButton = true,
  style,
  subTitle,
  superTitle,
  testId = 'image-header',
  title,
  ...props
}: ImageHeaderProps) {
  const styles = useStyles(createStyles);
  const goBack = useContext(BackContext);
  // Shared by the three texts, so that they scale and truncate alike.
  const text = {
    allowFontScaling,
    maxFontSizeMultiplier: MAX_TITLE_FONT_SCALE,
    numberOfLines: 1,
  };
  // The arrow's test ID is derived from the header's, by default "image-header-back-icon". The
  // ternaries turn an empty string into null, since React Native does not accept bare strings
  // inside a `View`.
  return (
    <View {...getTestId(testId)} style={[styles.header, style]}>
      <HeaderBar
        {...props}
        onPress={onPress ?? goBack}
        showBackButton={showBackButton}
        testId={`${testId}-back-icon`}
      >
        <View style={[styles.content, !showBackButton && styles.contentWithoutArrow]}>
          {icon}
          <View style={styles.texts}>
            {superTitle ? (
              <Text {...text} style={styles.line}>
                {superTitle}
              </Text>
            ) : null}
            {title ? (
              <Text {...text} accessibilityRole="header" style={styles.title}>
                {title}
              </Text>
            ) : null}
            {subTitle ? (
              <Text {...text} style={styles.line}>
                {subTitle}
              </Text>
            ) : null}
          </View>
        </View>
      </HeaderBar>
      <OfflineNotice />
    </View>
  );
}
