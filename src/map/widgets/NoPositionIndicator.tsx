import { useIntl } from '@/intl/model/useIntl';
import { useTheme } from '@/theme/ThemeContext';
import { NoPositionIcon } from '@/ui/icons/NoPositionIcon';
import { NoDataIndicator } from '@/ui/layout/NoDataIndicator';

/** Stands in for a map. `text` is a translation key. */
export function NoPositionIndicator({ text = 'mdx_position_unavailable' }: { text?: string }) {
  const theme = useTheme();
  const { translate } = useIntl();
  return (
    <NoDataIndicator
      icon={
        <NoPositionIcon
          fill={theme.noDataIndicatorIconColor}
          height={theme.noDataIndicatorIconHeight}
          width={theme.noDataIndicatorIconWidth}
        />
      }
      text={translate(text)}
    />
  );
}
