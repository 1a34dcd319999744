import { useSelector } from 'react-redux';
import { selectHasDetailMapControlFlag } from '@/account/state/permissions';
import {
  SHOW_POSITION_IN_MAP_ACTION,
  SHOW_POSITION_IN_MAP_VEHICLE_DESTINATION,
  SHOW_POSITION_IN_MAP_VEHICLE_POSITION,
} from '@/core/analyticsEvents';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { useFamilyRoute } from '@/navigation/widgets/useFamilyRoute';
import { useTheme } from '@/theme/ThemeContext';
import { MapIcon } from '@/ui/icons/MapIcon';
import { getActionIconProps } from '@/ui/layout/cardStyles';
import type { StyledCardRowControl } from '@/ui/layout/StyledCardRowActionButton';
import type { Position } from '@/vocabulary/basics';
import { isValidPosition } from '@/vocabulary/positions';
import { PLACE_KINDS } from '../../model/places';
import { selectIsMapOpen } from '../../state/mapModule';
import { usePlaceControls } from '../usePlaceControls';

export interface ObjectPlaceRowProps {
  hideMapControl?: boolean;
  objectId: string;
  /** In the map module, gives the street view the order's header. */
  orderId?: string;
  showSeparator?: boolean;
}

interface ObjectPlace extends ObjectPlaceRowProps {
  description: string;
  position: Partial<Position> | null | undefined;
}

const KINDS = {
  vehicleDestination: {
    fitTo: 'objectDestinationPosition',
    params: SHOW_POSITION_IN_MAP_VEHICLE_DESTINATION,
  },
  vehiclePosition: { fitTo: 'objectPosition', params: SHOW_POSITION_IN_MAP_VEHICLE_POSITION },
} as const;

/** The controls of any place, and the one that opens the object's position map. */
export function useObjectPlaceControls(
  kind: keyof typeof KINDS,
  { description, hideMapControl, objectId, orderId, position }: ObjectPlace,
): StyledCardRowControl[] {
  const theme = useTheme();
  const { translate } = useIntl();
  const hasDetailMap = useSelector(selectHasDetailMapControlFlag);
  const route = useFamilyRoute('objectPositionMap');
  const isMapOpen = useSelector(selectIsMapOpen);
  const controls = usePlaceControls(kind, {
    description,
    objectId,
    orderId: isMapOpen ? orderId : undefined,
    position,
  });
  if (hideMapControl || !hasDetailMap || !route || !isValidPosition(position)) return controls;
  const { fitTo, params } = KINDS[kind];
  return [
    ...controls,
    {
      accessibilityLabel: translate('cvl_addresses_display_in_map'),
      analytics: { event: SHOW_POSITION_IN_MAP_ACTION, params },
      icon: <MapIcon {...getActionIconProps(theme)} />,
      onPress: () => navigationService.navigate(route, { fitTo, objectId }),
      sortOrder: 1,
      testId: `show-map-${PLACE_KINDS[kind].name}`,
    },
  ];
}
