import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LoadStatus } from '@/core/resource/loadStatus';
import { SearchBar } from '@/ui/controls/SearchBar';
import type { IconProps } from '@/ui/icons/Icon';
import { READABLE_WIDTH } from '@/ui/layout/StyledTabContent';
import { StyledFlatList } from '@/ui/lists/StyledFlatList';
import { StyledListItemCheckbox } from '@/ui/lists/StyledListItemCheckbox';
import { useSearchedList } from '@/ui/lists/useSearchedList';
import { StyledContainer } from './StyledContainer';

/** Props shared by the pick lists of all record types. */
export interface PickListState {
  /** Without it there is no search field. */
  onChangeSearchTerm?: (searchTerm: string) => void;
  searchTerm?: string;
  /** The status of everything that a row shows. Rows appear once that is loaded. */
  status?: LoadStatus;
}

interface PickListProps<Item> extends PickListState {
  getId: (item: Item) => string;
  getText: (item: Item) => string;
  /** Already sorted and filtered by the search term. */
  items: readonly Item[];
  noDataIcon: ComponentType<IconProps>;
  noDataStringCode: string;
  /** Called on a row press; the parent updates the selection. */
  onPick?: (id: string) => void;
  searchBarProps?: { onBlur: () => void; onFocus: () => void };
  selectedIds?: readonly string[];
  testId: string;
}

const NO_ITEMS: readonly never[] = [];

/** A searchable multi-select list for filters. */
export function PickList<Item>({
  getId,
  getText,
  items,
  noDataIcon,
  noDataStringCode,
  onChangeSearchTerm,
  onPick,
  searchBarProps,
  searchTerm,
  selectedIds = [],
  status = 'loaded',
  testId,
}: PickListProps<Item>) {
  const { list, ...shown } = useSearchedList(status === 'loaded' ? items : NO_ITEMS, searchTerm);
  return (
    <StyledContainer>
      <View style={styles.column}>
        {onChangeSearchTerm && (
          <SearchBar
            {...searchBarProps}
            defaultValue={searchTerm}
            onChangeSearchTerm={onChangeSearchTerm}
            showFilter={false}
          />
        )}
        <StyledFlatList
          data={shown.items}
          hasFailed={status === 'failed'}
          isFetching={status === 'loading'}
          key={shown.listNumber}
          keyExtractor={(item, index) => getId(item) || `item-${index}`}
          noDataIcon={noDataIcon}
          noDataStringCode={noDataStringCode}
          ref={list}
          renderItem={({ index, item }) => (
            <StyledListItemCheckbox
              isLast={index === shown.items.length - 1}
              isSelected={selectedIds.includes(getId(item))}
              numberOfLines={2}
              onPress={() => onPick?.(getId(item))}
              searchTerm={shown.searchTerm}
              testId={testId}
              text={getText(item)}
            />
          )}
        />
      </View>
    </StyledContainer>
  );
}

const styles = StyleSheet.create({
  // On a tablet, full-width rows would put the checkbox too far from its label.
  column: { alignSelf: 'center', flex: 1, maxWidth: READABLE_WIDTH, width: '100%' },
});
