import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { getStickyHeaderIndices, STICKY_HEADER_PREFIX } from '@/core/lists';
import { SearchBar } from '@/ui/controls/SearchBar';
import { StyledButton } from '@/ui/controls/StyledButton';
import { DriversIcon } from '@/ui/icons/DriversIcon';
import { LocationIcon } from '@/ui/icons/LocationIcon';
import { SearchIcon } from '@/ui/icons/SearchIcon';
import { InitialsIcon } from '@/ui/layout/InitialsIcon';
import { StyledFlatList } from '@/ui/lists/StyledFlatList';
import { StyledListItem } from '@/ui/lists/StyledListItem';
import { StyledListItemBodyRow } from '@/ui/lists/StyledListItemBodyRow';
import { StyledListItemTitle } from '@/ui/lists/StyledListItemTitle';
import { StyledListStickyHeader } from '@/ui/lists/StyledListStickyHeader';
import { StyledSwipeRow } from '@/ui/lists/StyledSwipeRow';

const ROWS_OF_A_DAY = 50;
const NAMES = ['Anna Berg', 'Bo Lindqvist', 'Clara Vos', 'Dirk Petersen', 'Emil Novák'];

const ROWS = Array.from({ length: 10_000 }, (_, index) =>
  index % ROWS_OF_A_DAY === 0
    ? `${STICKY_HEADER_PREFIX}Day ${index / ROWS_OF_A_DAY + 1}`
    : `${NAMES[index % NAMES.length]} ${index}`,
);

export function ListsSection() {
  const [searchTerm, setSearchTerm] = useState('');
  const [selected, setSelected] = useState('');
  const [isFetching, setIsFetching] = useState(false);
  const rows = ROWS.filter((row) => row.toLowerCase().includes(searchTerm.toLowerCase()));
  return (
    <GestureHandlerRootView style={styles.screen}>
      <SearchBar onChangeSearchTerm={setSearchTerm} showFilter={false} />
      <StyledFlatList
        data={rows}
        isFetching={isFetching}
        keyExtractor={(row) => row}
        noDataIcon={SearchIcon}
        noDataStringCode="cvl_no_search_results"
        onRefresh={() => undefined}
        renderItem={({ index, item }) =>
          item.startsWith(STICKY_HEADER_PREFIX) ? (
            <StyledListStickyHeader
              badge1={`${ROWS_OF_A_DAY - 1}`}
              text1={item.slice(STICKY_HEADER_PREFIX.length)}
            />
          ) : (
            <StyledSwipeRow
              disabled={index % 3 === 0}
              onRenderHiddenItem={() => (
                <View style={styles.hidden}>
                  <StyledButton>Resolve</StyledButton>
                </View>
              )}
            >
              <StyledListItem
                disabled={index % 7 === 0}
                isLast={index === rows.length - 1}
                isSelected={item === selected}
                onSelectionChange={setSelected}
                onSelectionChangeProperty={item}
                renderBody={() => (
                  <>
                    <StyledListItemTitle numberOfLines={1} searchTerm={searchTerm}>
                      {item}
                    </StyledListItemTitle>
                    <StyledListItemBodyRow
                      icon={<DriversIcon />}
                      searchTerm={searchTerm}
                      text="HH-AX 1207"
                    />
                    {index % 2 === 0 && (
                      <StyledListItemBodyRow
                        icon={<LocationIcon />}
                        numberOfLines={2}
                        searchTerm={searchTerm}
                        text="Petersen Logistics, Am Alten Hafen 12, gate 4 behind the weighbridge, 20457 Hamburg"
                      />
                    )}
                  </>
                )}
                renderFigure={() => <InitialsIcon>{item}</InitialsIcon>}
              />
            </StyledSwipeRow>
          )
        }
        stickyHeaderIndices={getStickyHeaderIndices(rows)}
        testId="list"
      />
      <StyledButton onPress={() => setIsFetching(!isFetching)}>Fetching</StyledButton>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  hidden: { alignItems: 'flex-end', flex: 1, justifyContent: 'center', paddingRight: 10 },
  screen: { height: 640 },
});
