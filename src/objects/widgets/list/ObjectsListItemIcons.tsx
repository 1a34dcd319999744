import { StyleSheet, View } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import { NotificationsIcon } from '@/notifications/widgets/NotificationsIcon';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useTheme } from '@/theme/ThemeContext';
import { AssetGroupsIcon } from '@/ui/icons/AssetGroupsIcon';
import { AssetIcon } from '@/ui/icons/AssetIcon';
import { LabelledIcon } from '@/ui/icons/LabelledIcon';
import { TpmsIcon } from '@/ui/icons/TpmsIcon';
import { TruckIcon } from '@/ui/icons/TruckIcon';
import type { EnrichedObject } from '../../model/enrichedObject';
import { isAsset } from '../../model/objectClasses';
import { SEVERITIES, type TireSeverity, TPMS_NO_ISSUES } from '../../model/tireIssues';
import type { RowOptions } from '../../state/rowOptions';

interface ObjectsListItemIconsProps {
  /** The object's highest event level, or '' if it has no events. */
  eventLevel: string;
  options: RowOptions;
  object: EnrichedObject;
}

const getSeverityColor = (theme: Theme, severity: TireSeverity): string =>
  ({
    [SEVERITIES.CATASTROPHIC]: theme.tpmsColorCatastrophic,
    [SEVERITIES.CRITICAL]: theme.tpmsColorCritical,
    [SEVERITIES.WARNING]: theme.tpmsColorWarning,
    [TPMS_NO_ISSUES]: theme.listItemIconFillColor,
  })[severity];

/** The tyre icon looks smaller than the others at the same size. */
const enlarge = (size: string): string => `${px(size) + 1}`;

function getCouplingIcon(object: EnrichedObject) {
  if (isAsset(object)) return TruckIcon;
  return object.couplings.length > 1 ? AssetGroupsIcon : AssetIcon;
}

/** The indicators next to an object's name: tyre issues, couplings and events. */
export function ObjectsListItemIcons({ eventLevel, options, object }: ObjectsListItemIconsProps) {
  const theme = useTheme();
  const { translate } = useIntl();
  const { appearances, hasEvents, hasTpms } = options;
  const { couplings, topSeverity } = object;
  const isTireShown = hasTpms && appearances.showTpms && topSeverity !== TPMS_NO_ISSUES;
  const isCouplingShown = appearances.showActiveCouplings && couplings.length > 0;
  const isEventShown = hasEvents && appearances.showObjectEvents && eventLevel !== '';
  if (!isTireShown && !isCouplingShown && !isEventShown) return null;

  const size = { height: theme.listItemIconHeight, width: theme.listItemIconWidth };
  const CouplingIcon = getCouplingIcon(object);
  return (
    <View style={styles.icons}>
      {isTireShown && (
        <LabelledIcon label={translate('cvl_tpms')}>
          <TpmsIcon
            fill={getSeverityColor(theme, topSeverity)}
            height={enlarge(size.height)}
            width={enlarge(size.width)}
          />
        </LabelledIcon>
      )}
      {isCouplingShown && (
        <LabelledIcon label={translate('cvl_vehicle_coupled')}>
          <CouplingIcon {...size} fill={theme.listItemIconFillColor} />
        </LabelledIcon>
      )}
      {isEventShown && (
        <LabelledIcon
          label={translate(`mdx_notifications_event_level_${eventLevel.toLowerCase()}`)}
        >
          <NotificationsIcon {...size} eventLevel={eventLevel} />
        </LabelledIcon>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ icons: { flexDirection: 'row', gap: 6, marginLeft: 'auto' } });
