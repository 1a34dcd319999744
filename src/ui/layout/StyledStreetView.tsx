import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import { StreetViewPanorama } from '@/platform/StreetViewPanorama';
import type { PointOfView } from '@/platform/streetViewUrl';
import { useTheme } from '@/theme/ThemeContext';
import { LoadingScreen } from '@/ui/base/LoadingScreen';
import { StreetViewIcon } from '@/ui/icons/StreetViewIcon';
import { NoDataIndicator } from './NoDataIndicator';

interface StyledStreetViewProps {
  latitude: number;
  longitude: number;
  onError?: () => void;
  onSuccess?: () => void;
  pov?: PointOfView;
}

const STRAIGHT_AHEAD: PointOfView = { bearing: 0, tilt: 0, zoom: 1 };

/** A full-screen street view panorama of a position. */
export function StyledStreetView({
  onError,
  onSuccess,
  pov = STRAIGHT_AHEAD,
  ...coordinate
}: StyledStreetViewProps) {
  const theme = useTheme();
  const { translate } = useIntl();
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  if (state === 'failed') {
    return (
      <NoDataIndicator
        icon={
          <StreetViewIcon
            fill={theme.noDataIndicatorIconColor}
            height={theme.noDataIndicatorIconHeight}
            width={theme.noDataIndicatorIconWidth}
          />
        }
        text={translate('rv_street_view_not_available')}
      />
    );
  }
  return (
    <View style={styles.frame}>
      {state === 'loading' && <LoadingScreen />}
      <View style={[StyleSheet.absoluteFill, state === 'loading' && styles.hidden]}>
        <StreetViewPanorama
          coordinate={coordinate}
          onError={() => {
            setState('failed');
            onError?.();
          }}
          onSuccess={() => {
            setState('shown');
            onSuccess?.();
          }}
          pov={pov}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 }, hidden: { opacity: 0 } });
