import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import { DriversIcon } from '@/ui/icons/DriversIcon';
import { LicensePlateIcon } from '@/ui/icons/LicensePlateIcon';
import { StyledListItem } from '@/ui/lists/StyledListItem';
import { StyledListItemBodyRow } from '@/ui/lists/StyledListItemBodyRow';
import { StyledListItemTitle } from '@/ui/lists/StyledListItemTitle';
import { formatObjectLabel, formatObjectLicensePlate } from '../../model/formatObject';
import { isVehicle } from '../../model/objectClasses';
import { createSelectObjectByObjectId } from '../../state/enrichedObjects';
import { selectObjectSmartFilterListAppearances } from '../../state/objectSmartFilter';
import { ObjectImageConnected } from '../ObjectImageConnected';
import { ObjectDestinationLineConnected } from './ObjectDestinationLineConnected';
import { ObjectPositionLineConnected } from './ObjectPositionLineConnected';
import { ObjectsListItemIcons } from './ObjectsListItemIcons';

interface ObjectsListItemProps {
  disabled?: boolean;
  isLast?: boolean;
  isSelected?: boolean;
  objectId: string;
  onSelectionChange?: (objectId: string) => void;
  searchTerm?: string;
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

/**
 * The row of a vehicle or asset: what it is, what it is doing and where. The user chooses which
 * further lines he wants; each is there in every row that can have it, so that rows compare well.
 */
export function ObjectsListItemConnected({
  objectId,
  searchTerm,
  testId = 'objects-list-item',
  ...properties
}: ObjectsListItemProps) {
  const object = useSelector(createSelectObjectByObjectId(objectId));
  const { showDestination, showDriver, showLicensePlate } = useSelector(
    selectObjectSmartFilterListAppearances,
  );
  const hasDriver = isVehicle(object);
  return (
    <StyledListItem
      {...properties}
      onSelectionChangeProperty={objectId}
      renderBody={() => (
        <>
          <View style={styles.headline}>
            <StyledListItemTitle numberOfLines={1} searchTerm={searchTerm}>
              {formatObjectLabel(object)}
            </StyledListItemTitle>
            {object && <ObjectsListItemIcons object={object} />}
          </View>
          <ObjectPositionLineConnected objectId={objectId} searchTerm={searchTerm} />
          {showDestination && hasDriver && (
            <ObjectDestinationLineConnected objectId={objectId} searchTerm={searchTerm} />
          )}
          {showDriver && hasDriver && (
            <StyledListItemBodyRow
              icon={<DriversIcon />}
              searchTerm={searchTerm}
              text={object?.driverName || HTML_ENTITIES.MDASH}
            />
          )}
          {showLicensePlate && (
            <StyledListItemBodyRow
              icon={<LicensePlateIcon />}
              searchTerm={searchTerm}
              text={formatObjectLicensePlate(object)}
            />
          )}
        </>
      )}
      renderFigure={() => <ObjectImageConnected objectId={objectId} />}
      testId={testId}
    />
  );
}

const styles = StyleSheet.create({ headline: { flexDirection: 'row', gap: 8 } });
