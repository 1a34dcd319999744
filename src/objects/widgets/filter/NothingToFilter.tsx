import { useIntl } from '@/intl/model/useIntl';
import { useTheme } from '@/theme/ThemeContext';
import { VehicleIcon } from '@/ui/icons/VehicleIcon';
import { NoDataIndicator } from '@/ui/layout/NoDataIndicator';

/** The account has nothing, or the user may see nothing of it. */
export function NothingToFilter() {
  const theme = useTheme();
  const { translate } = useIntl();
  return (
    <NoDataIndicator
      icon={
        <VehicleIcon
          fill={theme.noDataIndicatorIconColor}
          height={theme.noDataIndicatorIconHeight}
          width={theme.noDataIndicatorIconWidth}
        />
      }
      text={translate('cvl_no_data')}
    />
  );
}
