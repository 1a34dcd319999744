import { StyleSheet, View } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { MinusIcon } from '@/ui/icons/MinusIcon';
import { ObjectAvailabilityStatus } from '@/vocabulary/objectAvailability';
import { getObjectAvailabilityStatusColor } from '../model/objectAvailability';

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    circle: {
      alignItems: 'center',
      borderColor: theme.objectAvailabilityStatusBorder,
      borderRadius: px(theme.objectAvailabilityStatusBorderRadius),
      borderWidth: px(theme.objectAvailabilityStatusBorderWidth),
      height: px(theme.objectAvailabilityStatusHeight),
      justifyContent: 'center',
      width: px(theme.objectAvailabilityStatusWidth),
    },
  });

const getLabel = (status: string): string => `cvl_status_${status.toLowerCase()}`;

/** Shows whether a vehicle is available for dispatch. Renders nothing for an unknown status. */
export function ObjectAvailabilityStatusIcon({
  objectAvailabilityStatus,
}: {
  objectAvailabilityStatus: string;
}) {
  const styles = useStyles(createStyles);
  const theme = useTheme();
  const { translate } = useIntl();
  const backgroundColor = getObjectAvailabilityStatusColor(objectAvailabilityStatus, theme);
  if (!backgroundColor) return null;
  return (
    <View
      accessibilityLabel={translate(getLabel(objectAvailabilityStatus))}
      accessibilityRole="image"
      style={[styles.circle, { backgroundColor }]}
    >
      {objectAvailabilityStatus === ObjectAvailabilityStatus.BUSY && (
        <MinusIcon fill={theme.objectAvailabilityStatusIconFill} />
      )}
    </View>
  );
}
