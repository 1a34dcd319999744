import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { ObjectsListItemConnected } from '@/objects/widgets/list/ObjectsListItemConnected';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { ROW_AS_VALUE, ShowScreenControl } from '@/ui/controls/ShowScreenControl';
import { VehicleIcon } from '@/ui/icons/VehicleIcon';

interface OrderVehicleControlProps {
  error?: string;
  isLocked: boolean;
  objectId: string;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    hint: {
      alignItems: 'center',
      backgroundColor: theme.hintBackgroundColor,
      borderRadius: 4,
      flexDirection: 'row',
      gap: px(theme.gridGutter),
      marginBottom: px(theme.gridGutter),
      padding: px(theme.gridGutter),
    },
    hintText: { flex: 1 },
  });

export function OrderVehicleControl({ error, isLocked, objectId }: OrderVehicleControlProps) {
  const styles = useStyles(createStyles);
  const { hintIconColor } = useTheme();
  const { translate } = useIntl();
  const isKnown = useSelector((state: State) =>
    Boolean(createSelectObjectByObjectId(objectId)(state)),
  );
  return (
    <>
      {isLocked && (
        <View style={styles.hint}>
          <VehicleIcon fill={hintIconColor} height="24" width="24" />
          <Text style={styles.hintText}>
            {translate('cvl_addresses_edit_section_assignment_disabled_hint')}
          </Text>
        </View>
      )}
      <ShowScreenControl
        disabled={isLocked}
        error={error}
        label={translate('mdx_vehicle')}
        onPress={() => navigationService.navigate('orderEditObjectId')}
        testId="order-edit-vehicle-control"
      >
        {isKnown ? (
          <ObjectsListItemConnected isLast isStatic objectId={objectId} style={ROW_AS_VALUE} />
        ) : (
          translate('cvl_no_vehicle_assigned')
        )}
      </ShowScreenControl>
    </>
  );
}
