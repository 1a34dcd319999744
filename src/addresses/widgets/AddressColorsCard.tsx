import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { LabelButtonGroup } from '@/ui/controls/LabelButtonGroup';
import { getAddressColorCss } from '../model/addressColorMap';
import { AVAILABLE_COLORS, formatAddressColorName } from '../model/addressColors';
import { selectAddressCustomColors } from '../state/addresses';

interface AddressColorsCardProps {
  onPress: (color: string) => void;
  selectedColors: readonly string[];
}

function ColorDot({ color }: { color: string }) {
  const { backgroundColor } = getAddressColorCss(color);
  return <View style={[styles.dot, { backgroundColor }]} />;
}

/** The selectable colours, under the account's own names where it has set any. */
export function AddressColorsCard({ onPress, selectedColors }: AddressColorsCardProps) {
  const { localize, translate } = useIntl();
  const customColors = useSelector(selectAddressCustomColors);
  return (
    <LabelButtonGroup
      buttons={AVAILABLE_COLORS.map((color) => ({
        icon: <ColorDot color={color} />,
        isActive: selectedColors.includes(color),
        onPress: () => onPress(color),
        text: localize(formatAddressColorName, color, customColors),
      }))}
      headline={translate('cvl_address_colors')}
    />
  );
}

const styles = StyleSheet.create({ dot: { borderRadius: 8, height: 16, width: 16 } });
