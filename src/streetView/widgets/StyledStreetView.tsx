import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StreetViewPanorama } from '@/platform/StreetViewPanorama';
import type { PointOfView } from '@/platform/streetViewUrl';
import { LoadingScreen } from '@/ui/base/LoadingScreen';
import { StreetViewIcon } from '@/ui/icons/StreetViewIcon';
import { EmptyState } from '@/ui/layout/EmptyState';
import { checkStreetView } from './useStreetViewAvailable';

interface StyledStreetViewProps {
  latitude: number;
  longitude: number;
}

/** How far from the position to look for imagery, in metres. */
const RADIUS = 50;

const STRAIGHT_AHEAD: PointOfView = { bearing: 0, tilt: 0, zoom: 1 };

/** A full-screen street view panorama of a position. */
export function StyledStreetView({ latitude, longitude }: StyledStreetViewProps) {
  const [state, setState] = useState<'checking' | 'loading' | 'shown' | 'failed'>('checking');

  // A frame reports success even when its host is down, so availability is checked first.
  useEffect(() => {
    setState('checking');
    return checkStreetView(
      { location: `${latitude},${longitude}`, radius: RADIUS },
      (isAvailable) => setState(isAvailable ? 'loading' : 'failed'),
    );
  }, [latitude, longitude]);

  if (state === 'checking') return <LoadingScreen />;
  if (state === 'failed') {
    return <EmptyState icon={StreetViewIcon} textKey="rv_street_view_not_available" />;
  }
  return (
    <View style={styles.frame}>
      {state === 'loading' && <LoadingScreen />}
      <View style={[StyleSheet.absoluteFill, state === 'loading' && styles.hidden]}>
        <StreetViewPanorama
          coordinate={{ latitude, longitude }}
          onLoad={() => setState('shown')}
          pov={STRAIGHT_AHEAD}
          radius={RADIUS}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 }, hidden: { opacity: 0 } });
