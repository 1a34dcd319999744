import { Children, isValidElement, type ReactElement, type ReactNode, useState } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Touchable } from '@/ui/base/Touchable';
import { getTestId } from '@/ui/base/testId';
import { DotsIcon } from '@/ui/icons/DotsIcon';
import { BUTTON_GAP, countFittingButtons, MIN_BUTTON_WIDTH } from './countFittingButtons';
import { StyledBottomButtonBarOverlay } from './StyledBottomButtonBarOverlay';
import type { StyledButtonProps } from './StyledButton';

interface StyledBottomButtonBarProps {
  /** `StyledButton`s, the most important last. */
  children?: ReactNode;
  /** Omits the background, border and padding, for use in a dialog. */
  isSmall?: boolean;
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    bar: {
      backgroundColor: theme.bottomButtonBarBackgroundColor,
      borderTopColor: theme.borderColor,
      borderTopWidth: px(theme.borderWidth),
      padding: px(theme.gridGutter),
    },
    row: {
      alignItems: 'center',
      flexDirection: 'row',
      gap: BUTTON_GAP,
      justifyContent: 'flex-end',
    },
    button: { maxWidth: '100%' },
    dots: {
      alignItems: 'center',
      backgroundColor: theme.buttonDefaultBackgroundColor,
      borderRadius: MIN_BUTTON_WIDTH / 2,
      height: MIN_BUTTON_WIDTH,
      justifyContent: 'center',
      width: MIN_BUTTON_WIDTH,
    },
  });

const getWidth = ({ nativeEvent }: LayoutChangeEvent): number => nativeEvent.layout.width;

/**
 * The action buttons of a screen or dialog. If they do not all fit, the last ones stay visible and
 * an overflow button lists them all.
 */
export function StyledBottomButtonBar({
  children,
  isSmall = false,
  style,
  testId = 'bottom-button-bar',
}: StyledBottomButtonBarProps) {
  const styles = useStyles(createStyles);
  const { buttonDefaultTextColor } = useTheme();
  const { translate } = useIntl();
  const { fontScale } = useWindowDimensions();
  const [isOverlayOpen, setIsOverlayOpen] = useState(false);
  const [barWidth, setBarWidth] = useState<number>();
  const [widths, setWidths] = useState<Readonly<Record<string, number>>>({});

  const buttons = Children.toArray(children).filter(
    (child): child is ReactElement<StyledButtonProps> => isValidElement(child),
  );
  if (isOverlayOpen && buttons.length > 0) {
    return (
      <StyledBottomButtonBarOverlay onPress={() => setIsOverlayOpen(false)}>
        {buttons}
      </StyledBottomButtonBarOverlay>
    );
  }

  // Hidden buttons cannot be measured, so widths are cached by font scale, key and label.
  const getWidthKey = (button: ReactElement<StyledButtonProps>) =>
    `${fontScale} ${button.key} ${button.props.children}`;
  const known = buttons.flatMap((button) => widths[getWidthKey(button)] ?? []);
  const isMeasured = barWidth !== undefined && known.length === buttons.length;
  const count = isMeasured ? countFittingButtons(known, barWidth) : buttons.length;

  return (
    <View {...getTestId(testId)} style={!isSmall && styles.bar}>
      <View
        {...getTestId(`${testId}-row`)}
        onLayout={(event) => setBarWidth(getWidth(event))}
        style={[styles.row, style]}
      >
        {count < buttons.length && (
          <Touchable
            accessibilityLabel={translate('cvl_aria_show_all_buttons')}
            onPress={() => setIsOverlayOpen(true)}
            style={styles.dots}
            testId="bottom-button-bar-dots"
          >
            <DotsIcon fill={buttonDefaultTextColor} height="25" width="25" />
          </Touchable>
        )}
        {buttons.slice(buttons.length - count).map((button) => (
          <View
            key={button.key}
            onLayout={(event) => {
              const width = getWidth(event);
              setWidths((others) => ({ ...others, [getWidthKey(button)]: width }));
            }}
            style={styles.button}
          >
            {button}
          </View>
        ))}
      </View>
    </View>
  );
}
