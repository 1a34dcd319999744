/*
 * Shows the rating banner while the store says that one is due, with either the question or, after
 * repeated "later" replies, the offer to stop asking. The card holds no decision itself: a reply
 * is dispatched, the saga updates the data, and the selectors then switch the content or remove
 * the card.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { RATE_US, RATE_US_LATER_CLOSE } from '@/core/analyticsEvents';
import { useIntl } from '@/intl/model/useIntl';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { useToggle } from '@/ui/base/useToggle';
import { StyledButton } from '@/ui/controls/StyledButton';
import { CheckmarkIcon } from '@/ui/icons/CheckmarkIcon';
import { StyledListItemCheckbox } from '@/ui/lists/StyledListItemCheckbox';
import {
  selectRateUsBannerVisible,
  selectRateUsConfirmLaterVisible,
  updateRateUsBannerState,
} from '../state/rateUs';
import { RateUsBannerContentMain } from './RateUsBannerContentMain';
import { RateUsMessage } from './RateUsMessage';

/**
 * The negative margin pulls the checkbox row one gutter to the left, within the card's padding.
 */
const createStyles = (theme: Theme) =>
  StyleSheet.create({
    card: {
      backgroundColor: theme.rateUsBackgroundColor,
      borderRadius: px(theme.rateUsContainerBorderRadius),
      margin: px(theme.gridGutter),
      padding: px(theme.rateUsContainerPadding),
    },
    border: { borderColor: theme.rateUsBorderColor, borderWidth: px(theme.borderWidth) },
    shadow: { boxShadow: `0 1px 4px ${theme.overlayTopBoxShadowColor}` },
    confirmation: { alignItems: 'center', flexDirection: 'row' },
    checkbox: { flex: 1, marginLeft: -px(theme.gridGutter) },
  });

/**
 * Closing is the reply here, and the checkbox just selects which one. Either reply clears the
 * confirmation, and the banner goes away: `later` restarts both periods, `never` ends the asking.
 */
function RateUsBannerContentConfirmAskLater() {
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  const dispatch = useDispatch();
  // Local until the button is pressed, so ticking the box alone changes nothing in the store. The
  // choice is lost if the card disappears first, for example when the network drops.
  const [neverAgain, toggleNeverAgain] = useToggle();
  // The analytics event gets the same `neverAgain` value as the dispatched reply, so the two
  // agree.
  return (
    <>
      <RateUsMessage Icon={CheckmarkIcon} textKey="cvl_rate_ask_later_desc" />
      <View style={styles.confirmation}>
        <View style={styles.checkbox}>
          <StyledListItemCheckbox
            isLast
            isSelected={neverAgain}
            isTextRight
            numberOfLines={2}
            onPress={toggleNeverAgain}
            testId="rate-us-never-toggle"
            text={translate('cvl_rate_never_ask_again')}
          />
        </View>
        <StyledButton
          event={RATE_US}
          eventParams={RATE_US_LATER_CLOSE(neverAgain)}
          onPress={() => dispatch(updateRateUsBannerState(neverAgain ? 'never' : 'later'))}
          testId="rate-us-later-close-button"
        >
          {translate('mdx_close')}
        </StyledButton>
      </View>
    </>
  );
}

/** Asks for a rating when one is due. `showShadow` is for floating above the map. */
export function RateUsBannerCardConnected({ showShadow = false }: { showShadow?: boolean }) {
  const styles = useStyles(createStyles);
  const isVisible = useSelector(selectRateUsBannerVisible);
  const isConfirming = useSelector(selectRateUsConfirmLaterVisible);
  // Must stay below the hooks, which React needs to run in the same order on every render.
  if (!isVisible) return null;
  // The card has either a shadow or a border, not both: above the map the shadow sets it apart,
  // elsewhere the border does.
  return (
    <View style={[styles.card, showShadow ? styles.shadow : styles.border]}>
      {isConfirming ? <RateUsBannerContentConfirmAskLater /> : <RateUsBannerContentMain />}
    </View>
  );
}
