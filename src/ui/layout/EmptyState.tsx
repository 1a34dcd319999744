/*
 * Turns an icon component and a message key into the element and text that `NoDataIndicator`
 * takes. The theme sets the icon's colour and its size, which has a normal and a small variant.
 */
import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import { useTheme } from '@/theme/ThemeContext';
import type { IconProps } from '@/ui/icons/Icon';
import { NoDataIndicator } from './NoDataIndicator';

interface EmptyStateProps {
  /**
   * A component and not an element, because its colour and size are filled in here.
   */
  icon: ComponentType<IconProps>;
  /** A compact variant for cards. */
  isSmall?: boolean;
  style?: StyleProp<ViewStyle>;
  testId?: string;
  textKey: string;
}

/** A `NoDataIndicator` with the theme's icon style and a translated message. */
export function EmptyState({ icon: Icon, isSmall, textKey, ...props }: EmptyStateProps) {
  const theme = useTheme();
  const { translate } = useIntl();
  // The remaining props are `style` and `testId`. Without a `testId` the indicator uses its own
  // default.
  return (
    <NoDataIndicator
      {...props}
      icon={
        <Icon
          fill={theme.noDataIndicatorIconColor}
          height={isSmall ? theme.noDataIndicatorIconHeightSmall : theme.noDataIndicatorIconHeight}
          width={isSmall ? theme.noDataIndicatorIconWidthSmall : theme.noDataIndicatorIconWidth}
        />
      }
      isSmall={isSmall}
      text={translate(textKey)}
    />
  );
}
