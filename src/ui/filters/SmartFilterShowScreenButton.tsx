import { StyleSheet, View } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { Touchable } from '@/ui/base/Touchable';
import { StyledFilterActiveIndicator } from '@/ui/controls/StyledFilterActiveIndicator';
import { ArrowRightIcon } from '@/ui/icons/ArrowRightIcon';
import { StyledBadge } from '@/ui/layout/StyledBadge';
import { StyledCard } from '@/ui/layout/StyledCard';

interface SmartFilterShowScreenButtonProps {
  accessibilityHint?: string;
  /** Defaults to the text and the counter. */
  accessibilityLabel?: string;
  counter?: string;
  disabled?: boolean;
  onPress?: () => void;
  /** Shows a dot when the linked screen's selection narrows the filter. */
  showFilterActive?: boolean;
  testId?: string;
  text?: string;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    card: { paddingBottom: 0 },
    line: { alignItems: 'center', flexDirection: 'row', gap: 8, minHeight: 48 },
    text: { ...theme.fonts.bigBody, color: theme.smartFilterButtonsFontColor, flexShrink: 1 },
    arrow: { marginLeft: 'auto', paddingLeft: px(theme.gridGutter) },
  });

/** A filter row that opens a screen for picking vehicles or groups. */
export function SmartFilterShowScreenButton({
  accessibilityHint,
  accessibilityLabel,
  counter = '0',
  disabled = false,
  onPress,
  showFilterActive = false,
  testId = 'smart-filter-show-screen-button',
  text = '',
}: SmartFilterShowScreenButtonProps) {
  const styles = useStyles(createStyles);
  const theme = useTheme();
  const { translate } = useIntl();
  return (
    <StyledCard disabled={disabled} style={styles.card}>
      <Touchable
        accessibilityHint={accessibilityHint ?? translate('cvl_aria_navigate_to_filter_screen')}
        accessibilityLabel={accessibilityLabel}
        accessibilityRole="link"
        disabled={disabled}
        isRow
        onPress={() => onPress?.()}
        style={styles.line}
        testId={testId}
      >
        <Text style={styles.text}>{text}</Text>
        <View>
          <StyledBadge number={counter} />
          {showFilterActive && <StyledFilterActiveIndicator />}
        </View>
        <View style={styles.arrow}>
          <ArrowRightIcon
            fill={theme.smartFilterShowScreenIconFill}
            height={theme.smartFilterShowScreenIconHeight}
            width={theme.smartFilterShowScreenIconWidth}
          />
        </View>
      </Touchable>
    </StyledCard>
  );
}
