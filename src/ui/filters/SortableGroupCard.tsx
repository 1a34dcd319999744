import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { Touchable } from '@/ui/base/Touchable';
import { ArrowRightIcon } from '@/ui/icons/ArrowRightIcon';
import { StyledCard } from '@/ui/layout/StyledCard';
import { StyledCardDescription } from '@/ui/layout/StyledCardDescription';
import { StyledCardHeader } from '@/ui/layout/StyledCardHeader';

export interface SortableEntry<Key extends string> {
  key: Key;
  text: string;
}

interface SortableGroupCardProps<Key extends string> {
  /** The visible entries, in order. */
  buttons: readonly SortableEntry<Key>[];
  description?: string;
  disabled?: boolean;
  headline?: string;
  /** `position` is the new index in `order`, counted with the entry removed. */
  onChange?: (key: Key, position: number) => void;
  /** All stored keys, including hidden ones. */
  order: readonly Key[];
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  return StyleSheet.create({
    line: {
      alignItems: 'center',
      borderBottomColor: theme.borderColor,
      borderBottomWidth: px(theme.borderWidth),
      flexDirection: 'row',
      gap: gutter,
      minHeight: 50,
      paddingVertical: gutter / 2,
    },
    lineLast: { borderBottomWidth: 0 },
    text: { ...theme.fonts.bigBody, color: theme.smartFilterButtonsFontColor, flex: 1 },
    textDisabled: { color: theme.smartFilterButtonsFontColorDisabled },
    // Reserved on the first row too, which has no button, so that the labels line up.
    slot: { marginRight: gutter, width: px(theme.sortableGroupCardButtonWidth) },
    // Extends the touch target beyond the visible button.
    touchable: { margin: -7, padding: 7 },
    button: {
      alignItems: 'center',
      backgroundColor: theme.buttonDefaultBackgroundColor,
      borderRadius: px(theme.sortableGroupCardButtonBorderRadius),
      height: px(theme.sortableGroupCardButtonHeight),
      justifyContent: 'center',
    },
  });
};

/** A numbered list whose entries can be moved up. */
export function SortableGroupCard<Key extends string>({
  buttons,
  description,
  disabled = false,
  headline,
  onChange,
  order,
  style,
  testId = 'sortable-group-card',
}: SortableGroupCardProps<Key>) {
  const styles = useStyles(createStyles);
  const theme = useTheme();
  const { translate } = useIntl();
  return (
    <StyledCard disabled={disabled} style={style} testId={testId}>
      {headline ? <StyledCardHeader>{headline}</StyledCardHeader> : null}
      {description ? <StyledCardDescription>{description}</StyledCardDescription> : null}
      {buttons.map(({ key, text }, index) => {
        const previous = buttons[index - 1];
        return (
          <View key={key} style={[styles.line, index === buttons.length - 1 && styles.lineLast]}>
            <Text numberOfLines={1} style={[styles.text, disabled && styles.textDisabled]}>
              {`${index + 1}. ${text}`}
            </Text>
            <View style={styles.slot}>
              {previous && (
                <Touchable
                  accessibilityLabel={`${translate('cvl_aria_move_up')}: ${text}`}
                  disabled={disabled}
                  onPress={() => onChange?.(key, order.indexOf(previous.key))}
                  style={styles.touchable}
                  testId={`${testId}-button-up-${index}`}
                >
                  <View style={styles.button}>
                    <ArrowRightIcon
                      fill={theme.sortableGroupCardIconFill}
                      height={theme.sortableGroupCardIconHeight}
                      rotation={-90}
                      width={theme.sortableGroupCardIconWidth}
                    />
                  </View>
                </Touchable>
              )}
            </View>
          </View>
        );
      })}
    </StyledCard>
  );
}
