import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import { createSelectHighestObjectEventsLevelByObjectId } from '@/notifications/state/objectEventsCount';
import { DestinationIcon } from '@/ui/icons/DestinationIcon';
import { DriversIcon } from '@/ui/icons/DriversIcon';
import { LicensePlateIcon } from '@/ui/icons/LicensePlateIcon';
import { StyledListItem } from '@/ui/lists/StyledListItem';
import { StyledListItemBodyRow } from '@/ui/lists/StyledListItemBodyRow';
import {
  formatObjectLicensePlate,
  formatObjectPositionStatus,
  formatShownDestination,
} from '../../model/formatObject';
import { isVehicle } from '../../model/objectClasses';
import { createSelectObjectByObjectId } from '../../state/enrichedObjects';
import { selectRowOptions } from '../../state/rowOptions';
import { getObjectImageProps, ObjectImage } from '../ObjectImageConnected';
import { ObjectLabelConnected } from '../ObjectLabelConnected';
import { ObjectPositionLine } from './ObjectPositionLine';
import { ObjectsListItemIcons } from './ObjectsListItemIcons';

interface ObjectsListItemProps {
  disabled?: boolean;
  isLast?: boolean;
  isSelected?: boolean;
  isStatic?: boolean;
  objectId: string;
  onSelectionChange?: (objectId: string) => void;
  searchTerm?: string;
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

/**
 * The row of a vehicle or asset. The optional lines that the user has enabled appear in every row
 * they apply to, even when empty, so that rows are easy to compare.
 */
export function ObjectsListItemConnected({
  objectId,
  searchTerm,
  testId = 'objects-list-item',
  ...properties
}: ObjectsListItemProps) {
  const object = useSelector(createSelectObjectByObjectId(objectId));
  const eventLevel = useSelector(createSelectHighestObjectEventsLevelByObjectId(objectId));
  const options = useSelector(selectRowOptions);
  const { appearances, hasOrders, textOptions } = options;
  const hasDriver = isVehicle(object);
  return (
    <StyledListItem
      {...properties}
      isBodyAtTop
      onSelectionChangeProperty={objectId}
      renderBody={() => (
        <>
          <View style={styles.headline}>
            <ObjectLabelConnected objectId={objectId} searchTerm={searchTerm} />
            {object && (
              <ObjectsListItemIcons eventLevel={eventLevel} options={options} object={object} />
            )}
          </View>
          <ObjectPositionLine
            object={object}
            searchTerm={searchTerm}
            text={formatObjectPositionStatus(object, textOptions)}
          />
          {appearances.showDestination && hasDriver && (
            <StyledListItemBodyRow
              icon={<DestinationIcon />}
              searchTerm={searchTerm}
              text={formatShownDestination(object, textOptions)}
            />
          )}
          {appearances.showDriver && hasDriver && (
            <StyledListItemBodyRow
              icon={<DriversIcon />}
              searchTerm={searchTerm}
              text={object?.driverName || HTML_ENTITIES.MDASH}
            />
          )}
          {appearances.showLicensePlate && (
            <StyledListItemBodyRow
              icon={<LicensePlateIcon />}
              searchTerm={searchTerm}
              text={formatObjectLicensePlate(object)}
            />
          )}
        </>
      )}
      renderFigure={() => object && <ObjectImage {...getObjectImageProps(object, hasOrders)} />}
      testId={testId}
    />
  );
}

const styles = StyleSheet.create({ headline: { flexDirection: 'row', gap: 8 } });
