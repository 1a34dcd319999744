/*
 * Lays out one slide of the wizard: an illustration and a panel with the texts, an optional
 * control and a footnote. The window height decides whether the two stand above each other or side
 * by side, and the low layout is a set of overrides on top of the stacked styles. The content
 * scrolls when it is taller than the slide.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';

interface PushNotificationWizardStepProps {
  /** The label of `control`. */
  callToAction?: string;
  /**
   * Brings `callToAction` onto the slide with it: without a control, that label is not rendered
   * either.
   */
  control?: ReactNode;
  description?: string;
  footnote?: string;
  headline: string;
  illustration: ReactNode;
  subline: string;
}

/** In a lower window, such as a phone's in landscape, the illustration goes beside the text. */
const MIN_STACKED_HEIGHT = 480;

const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  // `as const` keeps `'center'` a literal type, which the style types require; a plain `string`
  // would not compile.
  const text = { color: theme.welcomeWizardStepTextColor, textAlign: 'center' } as const;
  const smallText = { ...text, color: theme.welcomeWizardStepSmallTextColor };
  // Order matters in the spreads: the theme's font comes first, so that the colour, alignment and
  // sizes after it win.
  return StyleSheet.create({
    content: {
      alignSelf: 'center',
      flexGrow: 1,
      gap: 2 * gutter,
      justifyContent: 'center',
      maxWidth: 520,
      paddingHorizontal: 2 * gutter,
      width: '100%',
    },
    sideBySide: { alignItems: 'center', flexDirection: 'row', maxWidth: 800 },
    halfIllustration: { alignSelf: 'stretch', flex: 1 },
    halfPanel: { flex: 2 },
    // Gets the height that the texts leave, so that the two never overlap.
    illustration: { flexGrow: 1, maxHeight: 320, minHeight: 100 },
    panel: {
      backgroundColor: theme.styledWizardContentBackgroundColor,
      borderRadius: px(theme.borderRadius),
      gap: gutter,
      padding: gutter,
    },
    headline: { ...theme.fonts.mediumTitle, ...text, fontSize: 20, lineHeight: 25 },
    subline: { ...theme.fonts.bigBody, ...text, flexShrink: 1, fontSize: 16, lineHeight: 20 },
    description: { ...theme.fonts.regularBody, ...smallText },
    control: {
      alignItems: 'center',
      flexDirection: 'row',
      gap: gutter,
      justifyContent: 'center',
      marginTop: 2 * gutter,
    },
    footnote: { ...theme.fonts.label, ...smallText },
  });
};

export function PushNotificationWizardStep({
  callToAction,
  control,
  description,
  footnote,
  headline,
  illustration,
  subline,
}: PushNotificationWizardStepProps) {
  const styles = useStyles(createStyles);
  // Follows rotation, because the hook renders again when the window changes. A height of 390
  // gives the side-by-side layout, while exactly 480 still stacks.
  const isLow = useWindowDimensions().height < MIN_STACKED_HEIGHT;
  // The illustration is absolutely positioned within its box, so its own size cannot stretch the
  // slide. Stacked, the box grows into the free height between 100 and 320. Side by side, it gets
  // one part of the width and the panel two.
  return (
    <ScrollView
      bounces={false}
      contentContainerStyle={[styles.content, isLow && styles.sideBySide]}
    >
      <View aria-hidden style={[styles.illustration, isLow && styles.halfIllustration]}>
        <View style={StyleSheet.absoluteFill}>{illustration}</View>
      </View>
      <View style={[styles.panel, isLow && styles.halfPanel]}>
        <Text accessibilityRole="header" style={styles.headline}>
          {headline}
        </Text>
        <Text style={styles.subline}>{subline}</Text>
        {description ? <Text style={styles.description}>{description}</Text> : null}
        {control && (
          <View style={styles.control}>
            <Text style={styles.subline}>{callToAction}</Text>
            {control}
          </View>
        )}
        {/* Keeps its line while empty, so that nothing jumps when the estimate arrives. */}
        <Text style={styles.footnote}>{footnote || '\u00a0'}</Text>
      </View>
    </ScrollView>
  );
}
