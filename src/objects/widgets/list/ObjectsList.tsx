import type { Ref } from 'react';
import { useWindowDimensions } from 'react-native';
import { VehicleIcon } from '@/ui/icons/VehicleIcon';
import { StyledFlatList, type StyledFlatListRef } from '@/ui/lists/StyledFlatList';
import { ObjectsListItemConnected } from './ObjectsListItemConnected';

export type ObjectsListRef = StyledFlatListRef<string>;

interface ObjectsListProps {
  /** For parents that render their own empty state. */
  hideNoDataIndicator?: boolean;
  isFetching?: boolean;
  objectIds: readonly string[];
  onRefresh?: () => void;
  onSelectionChange?: (objectId: string) => void;
  ref?: Ref<ObjectsListRef>;
  searchTerm?: string;
  selectedObjectId?: string;
  testId?: string;
}

/** From this width on, two phone-sized columns fit. */
const TWO_COLUMNS_WIDTH = 700;

/**
 * How far beyond the viewport rows are rendered. Kept small: each keystroke re-renders them all.
 */
const DRAW_DISTANCE = 250;

const getKey = (objectId: string): string => `object-${objectId}`;

export function ObjectsList({
  objectIds,
  onSelectionChange,
  searchTerm,
  selectedObjectId,
  testId = 'objects-list',
  ...properties
}: ObjectsListProps) {
  const numColumns = useWindowDimensions().width < TWO_COLUMNS_WIDTH ? 1 : 2;
  const lastLine = Math.floor((objectIds.length - 1) / numColumns) * numColumns;
  const [lastId, besideLastId] = objectIds.slice(lastLine);
  return (
    <StyledFlatList
      {...properties}
      data={objectIds}
      drawDistance={DRAW_DISTANCE}
      keyExtractor={getKey}
      noDataIcon={VehicleIcon}
      noDataStringCode="cvl_no_vehicles"
      numColumns={numColumns}
      renderItem={({ item: objectId }) => (
        <ObjectsListItemConnected
          isLast={objectId === lastId || objectId === besideLastId}
          isSelected={objectId === selectedObjectId}
          objectId={objectId}
          onSelectionChange={onSelectionChange}
          searchTerm={searchTerm}
          style={FILLED_CELL}
        />
      )}
      testId={testId}
    />
  );
}

/** Matches the height of the neighbouring cell. */
const FILLED_CELL = { flexGrow: 1 };
