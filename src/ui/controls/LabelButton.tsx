import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { Touchable, type TouchableProps } from '@/ui/base/Touchable';
import { LABEL_BUTTON_TYPES } from './buttonTypes';
import { StyledCheckbox } from './StyledCheckbox';
import { StyledRadioButton } from './StyledRadioButton';

export interface LabelButtonProps extends Omit<TouchableProps, 'children'> {
  buttonType?: LABEL_BUTTON_TYPES;
  /** The number of items that match this option. */
  count?: number;
  icon?: ReactElement;
  isActive?: boolean;
  isLastButton?: boolean;
  numberOfLines?: number;
  text?: string;
}

const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  return StyleSheet.create({
    row: {
      alignItems: 'center',
      borderBottomColor: theme.borderColor,
      borderBottomWidth: px(theme.borderWidth),
      flexDirection: 'row',
      gap: gutter,
      minHeight: 48,
      paddingVertical: gutter,
    },
    lastRow: { borderBottomWidth: 0 },
    text: { ...theme.fonts.bigBody, color: theme.smartFilterButtonsFontColor, flex: 1 },
    count: { ...theme.fonts.regularBody, color: theme.cardTextSmallColor },
    textActive: { color: theme.smartFilterButtonsFontColorActive },
    textDisabled: { color: theme.smartFilterButtonsFontColorDisabled },
    markDisabled: { opacity: Number(theme.buttonDisabledOpacity) },
  });
};

/** An option row with a trailing checkbox or radio button. */
export function LabelButton({
  buttonType = LABEL_BUTTON_TYPES.CHECKBOX,
  count,
  disabled = false,
  icon,
  isActive = false,
  isLastButton = false,
  numberOfLines = 1,
  style,
  testId = 'label-button',
  text,
  ...props
}: LabelButtonProps) {
  const styles = useStyles(createStyles);
  const colour = isActive ? styles.textActive : disabled && styles.textDisabled;
  return (
    <Touchable
      {...props}
      accessibilityRole={buttonType}
      accessibilityState={{ checked: isActive }}
      disabled={disabled}
      isRow
      style={[styles.row, isLastButton && styles.lastRow, style]}
      testId={testId}
    >
      {icon}
      <Text numberOfLines={numberOfLines} style={[styles.text, colour]}>
        {text}
      </Text>
      {count !== undefined && <Text style={styles.count}>{count}</Text>}
      <View style={disabled && styles.markDisabled}>
        {buttonType === LABEL_BUTTON_TYPES.CHECKBOX ? (
          <StyledCheckbox checked={isActive} />
        ) : (
          <StyledRadioButton checked={isActive} />
        )}
      </View>
    </Touchable>
  );
}
