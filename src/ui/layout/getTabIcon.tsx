import type { ComponentType } from 'react';
import { useTheme } from '@/theme/ThemeContext';
import type { IconProps } from '@/ui/icons/Icon';

export interface TabIconProps {
  isSelected?: boolean;
}

/** The icon as it stands on a tab. Made once for each icon, where the tab is defined. */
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
