/*
 * Shows a title, a second title and their counters in a `HeaderBar`, with the offline notice
 * below. The back action comes from `BackContext`, and `onPress` can replace it but not create it.
 * The parts are native texts nested in one `Text`, so they wrap and truncate together while each
 * keeps its own test ID.
 */
import { useContext } from 'react';
import { Text as NativeText, StyleSheet, View } from 'react-native';
import { isNumber } from '@/core/numbers';
import { isValidString } from '@/core/strings';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { getTestId } from '@/ui/base/testId';
import { BackContext } from './BackContext';
import { BACK_BUTTON_WIDTH, HeaderBar, MAX_TITLE_FONT_SCALE } from './HeaderBar';
import { OfflineNotice } from './OfflineNotice';

export interface HeaderProps {
  additionalCounter?: number | string;
  additionalTitle?: string;
  counter?: number | string;
  numberOfLines?: number;
  /**
   * Replaces the context's back action. It has no effect where the context is undefined, as the
   * bar is then not pressable.
   */
  onPress?: () => void;
  title?: string;
}

/**
 * Joins a counter to its title, so that a line break cannot separate the two.
 */
const { NBSP } = HTML_ENTITIES;

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    title: {
      ...theme.fonts.mediumTitle,
      color: theme.headerFontColor,
      flex: 1,
      paddingHorizontal: 8,
      textAlign: 'center',
    },
    // Offsets the back arrow, so that the title is centred on the whole bar.
    titleBesideArrow: { paddingLeft: 0, paddingRight: BACK_BUTTON_WIDTH },
    counter: { ...theme.fonts.mediumTitleRegular, color: theme.headerFontColor },
  });

/** The title bar of a list or filter screen: "Vehicles (12) - North (3)". */
export function Header({
  additionalCounter,
  additionalTitle,
  counter,
  numberOfLines = 1,
  onPress,
  title,
}: HeaderProps) {
  const styles = useStyles(createStyles);
  const goBack = useContext(BackContext);
  // Depends on the context alone, so passing `onPress` does not bring up an arrow.
  const showBackButton = goBack !== undefined;
  // Gives null for an empty title as for a missing one, which the test for the dash below relies
  // on.
  const renderTitle = (text: string | undefined, testId: string) =>
    text ? <NativeText {...getTestId(testId)}>{text}</NativeText> : null;
  // Gives null for anything that is neither a number nor a valid string, so that no empty brackets
  // appear.
  const renderCounter = (count: HeaderProps['counter'], testId: string) => {
    if (!isNumber(count) && !isValidString(count)) return null;
    const text = `${NBSP}(${count})`;
    return (
      <NativeText {...getTestId(testId)} style={styles.counter}>
        {text}
      </NativeText>
    );
  };
  // Both are built before the return because the dash is shown only if at least one of them
  // exists.
  const secondTitle = renderTitle(additionalTitle, 'header-additional-title');
  const secondCounter = renderCounter(additionalCounter, 'header-additional-counter');
  // Without a way back, `goBack &&` passes undefined, and `HeaderBar` renders a plain view instead
  // of a touchable.
  return (
    <View>
      <HeaderBar
        onPress={goBack && (onPress ?? goBack)}
        showBackButton={showBackButton}
        testId="header-back-icon"
      >
        <Text
          accessibilityRole="header"
          maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE}
          numberOfLines={numberOfLines}
          style={[styles.title, showBackButton && styles.titleBesideArrow]}
        >
          {renderTitle(title, 'header-title')}
          {renderCounter(counter, 'header-counter')}
          {(secondTitle || secondCounter) && `${NBSP}- `}
          {secondTitle}
          {secondCounter}
        </Text>
      </HeaderBar>
      <OfflineNotice />
    </View>
  );
}
