/*
 * Draws an icon in the theme's filter colour and size, and adds the indicator to the same View
 * while `isActive` is true.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { getTestId } from '@/ui/base/testId';
import { StyledFilterActiveIndicator } from '@/ui/controls/StyledFilterActiveIndicator';
import type { IconProps } from '@/ui/icons/Icon';

interface FilterMarkProps {
  /**
   * A component and not an element, so that the fill and size are set here and are the same for
   * each caller's icon.
   */
  Icon: ComponentType<IconProps>;
  isActive: boolean;
}

/** The icon of a control that narrows down notifications, with a dot while it does. */
export function FilterMark({ Icon, isActive }: FilterMarkProps) {
  const theme = useTheme();
  return (
    <View>
      <Icon
        fill={theme.settingsFilterIconFill}
        height={theme.settingsFilterIconHeight}
        width={theme.settingsFilterIconWidth}
      />
      {isActive && <StyledFilterActiveIndicator {...getTestId('filter-active-indicator')} />}
    </View>
  );
}
