import { StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { AddressIcon } from '@/ui/icons/AddressIcon';
import { getAddressColorCss } from '../model/addressColorMap';

interface AddressCircleIconProps {
  /** The address's `color` field. */
  color: string | null | undefined;
  /** The diameter of a small badge. By default the badge is large and has a border. */
  size?: number;
}

const ICON_SCALE = 0.7;

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    circle: { alignItems: 'center', justifyContent: 'center' },
    large: {
      borderColor: theme.addressCircleIconLargeBorderColor,
      borderWidth: px(theme.addressCircleIconLargeBorderWidth),
    },
  });

/** The round badge of an address, in its colour. */
export function AddressCircleIcon({ color, size }: AddressCircleIconProps) {
  const styles = useStyles(createStyles);
  const { addressCircleIconLargeHeight } = useTheme();
  const { backgroundColor, iconForegroundColor } = getAddressColorCss(color);
  const width = size ?? px(addressCircleIconLargeHeight);
  const iconSize = String(Math.round(width * ICON_SCALE));
  return (
    <View
      style={[
        styles.circle,
        size === undefined && styles.large,
        { backgroundColor, borderRadius: width / 2, height: width, width },
      ]}
    >
      <AddressIcon fill={iconForegroundColor} height={iconSize} width={iconSize} />
    </View>
  );
}
