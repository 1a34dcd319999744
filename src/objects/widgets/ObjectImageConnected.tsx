import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectHasViewOrderControlFlag } from '@/account/state/rights';
import { isNumber } from '@/core/numbers';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { isVehicle } from '../model/objectClasses';
import { getObjectColor, getObjectImageId, getObjectType } from '../model/objectGetters';
import { createSelectObjectByObjectId } from '../state/enrichedObjects';
import { ObjectAvailabilityStatusIcon } from './ObjectAvailabilityStatusIcon';
import { ObjectPicture } from './pictures/ObjectPicture';
import { UploadedPictureConnected } from './UploadedPictureConnected';

const createStyles = (theme: Theme) => {
  const size = { height: px(theme.circleIconHeight), width: px(theme.circleIconWidth) };
  return StyleSheet.create({
    figure: size,
    circle: {
      ...size,
      alignItems: 'center',
      backgroundColor: theme.circleIconBackgroundColor,
      borderColor: theme.circleIconBorderColor,
      borderRadius: px(theme.circleIconBorderRadius),
      borderWidth: px(theme.circleIconBorderWidth),
      justifyContent: 'center',
      overflow: 'hidden',
    },
    availability: { bottom: 0, position: 'absolute', right: 0 },
  });
};

/** The round picture of an object; that of a vehicle also tells whether it is available. */
export function ObjectImageConnected({ objectId }: { objectId: string | undefined }) {
  const styles = useStyles(createStyles);
  const size = px(useTheme().listItemFigureWidth);
  const object = useSelector(createSelectObjectByObjectId(objectId));
  const hasOrders = useSelector(selectHasViewOrderControlFlag);
  if (!object) return null;
  const imageId = getObjectImageId(object);
  return (
    <View style={styles.figure}>
      <View accessibilityIgnoresInvertColors style={styles.circle}>
        {isNumber(imageId) ? (
          <UploadedPictureConnected imageId={imageId} size={size} />
        ) : (
          <ObjectPicture color={getObjectColor(object)} size={size} type={getObjectType(object)} />
        )}
      </View>
      {hasOrders && isVehicle(object) && (
        <View style={styles.availability}>
          <ObjectAvailabilityStatusIcon objectAvailabilityStatus={object.availabilityStatus} />
        </View>
      )}
    </View>
  );
}
