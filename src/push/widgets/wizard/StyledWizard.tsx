/*
 * Shows the given steps as pages of a horizontal scroll view in a full-screen dialog, with a dot
 * for each and buttons to move between them. The scroll position is the source of truth: buttons
 * and dots just ask `usePager` to scroll, and its `onScroll` then updates `index`, from which the
 * active dot, the button states and the slides' fading follow. Swiping therefore takes the same
 * path as pressing. Leaving the dialog and finishing the last slide are reported to the parent
 * separately.
 */
import type { ReactElement, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  WIZARD,
  WIZARD_ABORTED,
  WIZARD_COMLETED,
  WIZARD_SHOW_NEXT_SLIDE,
  WIZARD_SHOW_PREVIOUS_SLIDE,
} from '@/core/analyticsEvents';
import { useIntl } from '@/intl/model/useIntl';
import { trackEvent } from '@/platform/trackEvent';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Touchable } from '@/ui/base/Touchable';
import { BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { StyledBottomButtonBar } from '@/ui/controls/StyledBottomButtonBar';
import { StyledButton } from '@/ui/controls/StyledButton';
import { FullScreenDialog } from '@/ui/overlays/FullScreenDialog';
import { StyledWizardStep } from './StyledWizardStep';
import { usePager } from './usePager';

interface StyledWizardProps {
  onAbort: () => void;
  onComplete: () => void;
  /** Each needs a `key`. */
  steps: readonly ReactElement[];
  toast: ReactNode;
}

/**
 * The dot's size comes from the theme, while its touch area stays 24 by 44. `invisible` hides a
 * button but keeps its space, so that `space-between` leaves the other one at the right edge.
 */
const createStyles = (theme: Theme) =>
  StyleSheet.create({
    pages: { flex: 1 },
    dots: { flexDirection: 'row', justifyContent: 'center' },
    dotButton: { alignItems: 'center', height: 44, justifyContent: 'center', width: 24 },
    dot: {
      backgroundColor: theme.styledWizardDotBackgroundColor,
      borderRadius: px(theme.styledWizardDotBorderRadius),
      height: px(theme.styledWizardDotHeight),
      width: px(theme.styledWizardDotWidth),
    },
    activeDot: { backgroundColor: theme.styledWizardDotBackgroundColorActive },
    buttons: { justifyContent: 'space-between' },
    invisible: { opacity: 0 },
  });

/**
 * The pager calls this once for each change of page, whatever caused it. A jump by dot from the
 * first slide to the fourth arrives as (3, 0) and counts as one "next" event.
 */
const trackSlide = (index: number, previous: number) =>
  trackEvent(WIZARD, index > previous ? WIZARD_SHOW_NEXT_SLIDE : WIZARD_SHOW_PREVIOUS_SLIDE);

/** A full-screen series of slides. */
export function StyledWizard({ onAbort, onComplete, steps, toast }: StyledWizardProps) {
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  // `width` is 0 until the first layout, and the slides wait for it because each must be exactly
  // one page wide. With a width of 400, `goTo(2)` scrolls to 800.
  const { goTo, index, onLayout, onScroll, ref, width } = usePager(trackSlide);
  // `>=` also covers a list of steps that shrinks while open: with `index` 3 and three steps left,
  // the button still says done instead of leading to a page that does not exist.
  const isLast = index >= steps.length - 1;

  const abort = () => {
    onAbort();
    trackEvent(WIZARD, WIZARD_ABORTED);
  };
  const complete = () => {
    onComplete();
    trackEvent(WIZARD, WIZARD_COMLETED);
  };

  // The dots and slides map the same array, so a dot's position is also its page's index. Labels
  // count from 1: position 0 is announced as slide 1. A single step needs no navigation, hence no
  // button bar.
  return (
    <FullScreenDialog onClose={abort} testId="styled-wizard" toast={toast}>
      <ScrollView
        decelerationRate="fast"
        horizontal
        onLayout={onLayout}
        onScroll={onScroll}
        pagingEnabled
        ref={ref}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        style={styles.pages}
      >
        {width > 0 &&
          steps.map((step, position) => (
            <StyledWizardStep isActive={position === index} key={step.key} width={width}>
              {step}
            </StyledWizardStep>
          ))}
      </ScrollView>
      <View style={styles.dots}>
        {steps.map(({ key }, position) => (
          <Touchable
            accessibilityLabel={translate('cvl_navigate_to_slide', { number: position + 1 })}
            key={key}
            onPress={() => goTo(position)}
            style={styles.dotButton}
            testId={`styled-wizard-dot-button-${position}`}
          >
            <View style={[styles.dot, position === index && styles.activeDot]} />
          </Touchable>
        ))}
      </View>
      {steps.length > 1 && (
        <StyledBottomButtonBar style={styles.buttons}>
          <StyledButton
            disabled={index === 0}
            onPress={() => goTo(index - 1)}
            style={index === 0 && styles.invisible}
            testId="styled-wizard-previous-button"
          >
            {translate('cvl_previous')}
          </StyledButton>
          <StyledButton
            buttonType={BUTTON_TYPES.PRIMARY}
            onPress={() => (isLast ? complete() : goTo(index + 1))}
            testId="styled-wizard-next-button"
          >
            {translate(isLast ? 'cvl_done' : 'cvl_next')}
          </StyledButton>
        </StyledBottomButtonBar>
      )}
    </FullScreenDialog>
  );
}
