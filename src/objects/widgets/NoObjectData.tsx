import type { StyleProp, ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { useTheme } from '@/theme/ThemeContext';
import { StyledLoadingIndicator } from '@/ui/controls/StyledLoadingIndicator';
import { CloudOffIcon } from '@/ui/icons/CloudOffIcon';
import { VehicleIcon } from '@/ui/icons/VehicleIcon';
import { NoDataIndicator } from '@/ui/layout/NoDataIndicator';
import { selectObjectsLoadState } from '../state/objectsLoadState';

interface NoObjectDataProps {
  style?: StyleProp<ViewStyle>;
  /** The translation key of the message shown once the fleet has loaded. */
  text?: string;
}

/** The placeholder for missing objects: a spinner, a load error or an empty state. */
export function NoObjectData({ style, text = 'cvl_no_data' }: NoObjectDataProps) {
  const theme = useTheme();
  const { translate } = useIntl();
  const loadState = useSelector(selectObjectsLoadState);
  if (loadState === 'loading') return <StyledLoadingIndicator />;
  const hasFailed = loadState === 'failed';
  const Icon = hasFailed ? CloudOffIcon : VehicleIcon;
  return (
    <NoDataIndicator
      icon={
        <Icon
          fill={theme.noDataIndicatorIconColor}
          height={theme.noDataIndicatorIconHeight}
          width={theme.noDataIndicatorIconWidth}
        />
      }
      style={style}
      text={translate(hasFailed ? 'cvl_service_unavailable' : text)}
    />
  );
}
