import type { Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles } from '@/theme/ThemeContext';
import { VehicleIcon } from '@/ui/icons/VehicleIcon';
import { StyledFlatList, type StyledFlatListRef } from '@/ui/lists/StyledFlatList';
import { ObjectsListItemConnected } from './ObjectsListItemConnected';

/** The objects that stand side by side. */
type Line = readonly string[];
export type ObjectsListRef = StyledFlatListRef<Line>;

interface ObjectsListProps {
  /** For an owner who says himself what is missing. */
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

/** A tablet has room for two rows as wide as those of a phone. */
const TWO_COLUMNS_WIDTH = 700;

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    line: { backgroundColor: theme.listItemBackgroundColor, flexDirection: 'row' },
    cell: { flex: 1 },
  });

const createLines = (objectIds: readonly string[], columns: number): Line[] =>
  Array.from({ length: Math.ceil(objectIds.length / columns) }, (_, line) =>
    objectIds.slice(line * columns, (line + 1) * columns),
  );

export function ObjectsList({
  objectIds,
  onSelectionChange,
  searchTerm,
  selectedObjectId,
  testId = 'objects-list',
  ...properties
}: ObjectsListProps) {
  const styles = useStyles(createStyles);
  const columns = useWindowDimensions().width < TWO_COLUMNS_WIDTH ? 1 : 2;
  const lines = createLines(objectIds, columns);
  return (
    <StyledFlatList
      {...properties}
      data={lines}
      keyExtractor={([objectId]) => `object-${objectId}`}
      noDataIcon={VehicleIcon}
      noDataStringCode="cvl_no_vehicles"
      renderItem={({ index, item: line }) => (
        <View style={styles.line}>
          {line.map((objectId, column) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a place in the line is reused for other objects
            <View key={column} style={styles.cell}>
              <ObjectsListItemConnected
                isLast={index === lines.length - 1}
                isSelected={objectId === selectedObjectId}
                objectId={objectId}
                onSelectionChange={onSelectionChange}
                searchTerm={searchTerm}
                style={styles.cell}
              />
            </View>
          ))}
          {line.length < columns && <View style={styles.cell} />}
        </View>
      )}
      testId={testId}
    />
  );
}
