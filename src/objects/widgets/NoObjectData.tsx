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
  /** A translation key: what to say when the service has answered. */
  text?: string;
}

/** Stands where vehicles and assets would: they are on their way, out of reach, or there are none. */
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
