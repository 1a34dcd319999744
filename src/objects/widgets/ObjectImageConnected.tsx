import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectHasViewOrderControlFlag } from '@/account/state/permissions';
import { isNumber } from '@/core/numbers';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import type { EnrichedObject } from '../model/enrichedObject';
import { isVehicle } from '../model/objectClasses';
import { getObjectColor, getObjectImageId, getObjectType } from '../model/objectGetters';
import { createSelectObjectByObjectId } from '../state/enrichedObjects';
import { ObjectAvailabilityStatusIcon } from './ObjectAvailabilityStatusIcon';
import { ObjectPicture } from './pictures/ObjectPicture';
import { UploadedPictureConnected } from './UploadedPictureConnected';

interface ObjectImageProps {
  /** '' for no badge. */
  availabilityStatus: string;
  color: string;
  imageId: unknown;
  type: string;
}

const createStyles = (theme: Theme) => {
  const size = { height: px(theme.circleIconHeight), width: px(theme.circleIconWidth) };
  return StyleSheet.create({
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
    availability: {
      left: px(theme.circleIconWidth) - px(theme.objectAvailabilityStatusWidth),
      position: 'absolute',
      top: px(theme.circleIconHeight) - px(theme.objectAvailabilityStatusHeight),
    },
  });
};

/** An object's round image, with its availability badge. */
export function ObjectImage({ availabilityStatus, color, imageId, type }: ObjectImageProps) {
  const styles = useStyles(createStyles);
  const size = px(useTheme().listItemFigureWidth);
  return (
    <View>
      <View accessibilityIgnoresInvertColors style={styles.circle}>
        {isNumber(imageId) ? (
          <UploadedPictureConnected imageId={imageId} size={size} />
        ) : (
          <ObjectPicture color={color} size={size} type={type} />
        )}
      </View>
      {availabilityStatus !== '' && (
        <View style={styles.availability}>
          <ObjectAvailabilityStatusIcon objectAvailabilityStatus={availabilityStatus} />
        </View>
      )}
    </View>
  );
}

/** Availability is shown only for vehicles, and only to users who can view orders. */
export const getObjectImageProps = (
  object: EnrichedObject,
  hasOrders: boolean,
): ObjectImageProps => ({
  availabilityStatus: hasOrders && isVehicle(object) ? object.availabilityStatus : '',
  color: getObjectColor(object),
  imageId: getObjectImageId(object),
  type: getObjectType(object),
});

export function ObjectImageConnected({ objectId }: { objectId: string | undefined }) {
  const object = useSelector(createSelectObjectByObjectId(objectId));
  const hasOrders = useSelector(selectHasViewOrderControlFlag);
  return object ? <ObjectImage {...getObjectImageProps(object, hasOrders)} /> : null;
}
