import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { getTestId } from '@/ui/base/testId';
import { withAlpha } from '../../model/markerColors';

const HALO_SIZE = 22;
/** Enlarges the touch target. */
const MARGIN = 5;
export const PIN_HEIGHT = HALO_SIZE + 2 * MARGIN;

/** Two plain views, because a map shows hundreds of these. */
export function ObjectMarkerPin({ color }: { color: string }) {
  const theme = useTheme();
  const haloColor = withAlpha(color, 0.4) ?? theme.objectMarkerPinBorderColor;
  return (
    <View {...getTestId('object-marker-pin')} style={[styles.halo, { backgroundColor: haloColor }]}>
      <View
        style={[styles.ring, { backgroundColor: theme.objectMarkerPinColor, borderColor: color }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  halo: {
    borderRadius: HALO_SIZE / 2,
    height: HALO_SIZE,
    margin: MARGIN,
    padding: 3,
    width: HALO_SIZE,
  },
  ring: { borderRadius: HALO_SIZE / 2, borderWidth: 4, flex: 1 },
});
