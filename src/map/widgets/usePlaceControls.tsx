import { useSelector } from 'react-redux';
import {
  selectHasDetailMapControlFlag,
  selectHasStreetViewControlFlag,
} from '@/account/state/permissions';
import { OPEN_STREETVIEW_ACTION, SHARE_POSITION_ACTION } from '@/core/analyticsEvents';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import type { ScreenProps } from '@/navigation/model/params';
import { useFamilyRoute } from '@/navigation/widgets/useFamilyRoute';
import { useStreetViewAvailable } from '@/streetView/widgets/useStreetViewAvailable';
import { useTheme } from '@/theme/ThemeContext';
import { ShareIcon } from '@/ui/icons/ShareIcon';
import { StreetViewIcon } from '@/ui/icons/StreetViewIcon';
import { getActionIconProps } from '@/ui/layout/cardStyles';
import type { StyledCardRowControl } from '@/ui/layout/StyledCardRowActionButton';
import type { Position } from '@/vocabulary/basics';
import { isValidPosition } from '@/vocabulary/positions';
import { PLACE_KINDS, type PlaceKind } from '../model/places';
import { canShareToMapsApp, shareToMapsApp } from '../model/share';
import { selectMapViewProvider } from '../state/mapView';

/** The ids choose the header of the street view screen. */
interface Place extends Omit<ScreenProps<'streetView'>, 'position'> {
  /** Plain text that is shared along with the position. */
  description: string;
  position: Partial<Position> | null | undefined;
}

/** The share and street view controls of a card row, as far as they are allowed and available. */
export function usePlaceControls(
  kindName: keyof typeof PLACE_KINDS,
  { description, position, ...ids }: Place,
): StyledCardRowControl[] {
  const kind: PlaceKind = PLACE_KINDS[kindName];
  const { name, prefix = '', withoutProvider = [] } = kind;
  const iconProps = getActionIconProps(useTheme());
  const { translate } = useIntl();
  const hasDetailMap = useSelector(selectHasDetailMapControlFlag);
  const hasStreetView = useSelector(selectHasStreetViewControlFlag);
  const provider = useSelector(selectMapViewProvider);
  const route = useFamilyRoute(kind.streetViewFamily);

  const isOffered = (control: 'share' | 'streetView') =>
    hasDetailMap && (provider !== undefined || withoutProvider.includes(control));
  const showStreetView = useStreetViewAvailable(
    position,
    hasStreetView && route !== undefined && isOffered('streetView'),
  );
  if (!isValidPosition(position)) return [];

  const share = {
    accessibilityLabel: translate('app_open_in_maps_app'),
    analytics: { event: SHARE_POSITION_ACTION, params: kind.shareParams },
    icon: <ShareIcon {...iconProps} />,
    onPress: () => shareToMapsApp(provider, position, description),
    sortOrder: 2,
    testId: `${prefix}share-position-${name}`,
  };
  const streetView = {
    accessibilityLabel: translate('app_open_street_view'),
    analytics: { event: OPEN_STREETVIEW_ACTION, params: kind.streetViewParams },
    icon: <StreetViewIcon {...iconProps} />,
    onPress: () => navigationService.navigate(kind.streetViewFamily, { ...ids, position }),
    sortOrder: 3,
    testId: `${prefix}open-streetview-${name}`,
  };
  const showShare = isOffered('share') && canShareToMapsApp(provider);
  return [...(showShare ? [share] : []), ...(showStreetView ? [streetView] : [])];
}
