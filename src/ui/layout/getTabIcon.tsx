import type { ComponentType } from 'react';
import { useTheme } from '@/theme/ThemeContext';
import type { IconProps } from '@/ui/icons/Icon';

export interface TabIconProps {
  isSelected?: boolean;
}

/** Wraps an icon in the tab's theme styles. Call it at module level, not during render. */
export const getTabIcon = (Icon: ComponentType<IconProps>) =>
  function TabIcon({ isSelected = false }: TabIconProps) {
    const { tabIconFill, tabIconFillSelected, tabIconHeight, tabIconWidth } = useTheme();
    return (
      <Icon
        fill={isSelected ? tabIconFillSelected : tabIconFill}
        height={tabIconHeight}
        width={tabIconWidth}
      />
    );
  };
