import type { StyleProp, ViewStyle } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import type { Theme } from '@/theme/defaultTheme';
import { useTheme } from '@/theme/ThemeContext';
import { DrivingDirectionIcon } from '@/ui/icons/DrivingDirectionIcon';
import { LabelledIcon } from '@/ui/icons/LabelledIcon';
import { ParkingIcon } from '@/ui/icons/ParkingIcon';
import { SleepingLettersIcon } from '@/ui/icons/SleepingLettersIcon';
import type { MaybeObject } from '../model/enrichedObject';
import { isAsset } from '../model/objectClasses';
import { getObjectCourse } from '../model/objectGetters';
import {
  getDegreeFromCourse,
  showParkingIcon,
  showParkingInactiveIcon,
  showSleepingLettersIcon,
} from '../model/positionStatus';

type ColorKey = 'drivingDirectionIconFill' | 'parkingIconFill' | 'parkingInactiveIconFill';

interface ObjectPositionStatusIconProps {
  /** Overrides the theme colours of the same names. */
  colors?: Partial<Pick<Theme, ColorKey>>;
  object: MaybeObject;
  size?: string;
  style?: StyleProp<ViewStyle>;
}

function getStatusIcon(object: MaybeObject) {
  if (showSleepingLettersIcon(object)) {
    return {
      colorKey: 'drivingDirectionIconFill',
      Icon: SleepingLettersIcon,
      label: 'cvl_vehicle_status_inactive',
    } as const;
  }
  if (showParkingInactiveIcon(object)) {
    return {
      colorKey: 'parkingInactiveIconFill',
      Icon: ParkingIcon,
      label: isAsset(object) ? 'cvl_standstill' : 'cvl_vehicle_status_standstill_ign_off',
    } as const;
  }
  if (showParkingIcon(object)) {
    return {
      colorKey: 'parkingIconFill',
      Icon: ParkingIcon,
      label: 'cvl_vehicle_status_standstill_ign_on',
    } as const;
  }
  return {
    colorKey: 'drivingDirectionIconFill',
    course: getDegreeFromCourse(getObjectCourse(object)),
    Icon: DrivingDirectionIcon,
    label: isAsset(object) ? 'cvl_moving' : 'cvl_vehicle_status_driving',
  } as const;
}

/** Shows whether an object is moving (with its course), stationary or inactive. */
export function ObjectPositionStatusIcon({
  colors,
  object,
  size = '16',
  style,
}: ObjectPositionStatusIconProps) {
  const theme = useTheme();
  const { translate } = useIntl();
  const { colorKey, course, Icon, label } = getStatusIcon(object);
  return (
    <LabelledIcon label={translate(label)} style={style}>
      <Icon
        fill={colors?.[colorKey] ?? theme[colorKey]}
        height={size}
        rotation={course}
        width={size}
      />
    </LabelledIcon>
  );
}
