import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { containsText } from '@/core/search';
import { PanRoot } from '@/platform/PanView';
import { SearchBar } from '@/ui/controls/SearchBar';
import { StyledButton } from '@/ui/controls/StyledButton';
import { DriversIcon } from '@/ui/icons/DriversIcon';
import { LocationIcon } from '@/ui/icons/LocationIcon';
import { SearchIcon } from '@/ui/icons/SearchIcon';
import { InitialsIcon } from '@/ui/layout/InitialsIcon';
import { GroupedList } from '@/ui/lists/GroupedList';
import { StyledListItem } from '@/ui/lists/StyledListItem';
import { StyledListItemBodyRow } from '@/ui/lists/StyledListItemBodyRow';
import { StyledListItemTitle } from '@/ui/lists/StyledListItemTitle';
import { StyledListStickyHeader } from '@/ui/lists/StyledListStickyHeader';
import { StyledSwipeRow } from '@/ui/lists/StyledSwipeRow';

const ROWS_OF_A_DAY = 50;
const NAMES = ['Anna Berg', 'Bo Lindqvist', 'Clara Vos', 'Dirk Petersen', 'Emil Novák'];

const ROWS = Array.from({ length: 10_000 }, (_, index) => ({
  day: `Day ${Math.floor(index / ROWS_OF_A_DAY) + 1}`,
  index,
  name: `${NAMES[index % NAMES.length]} ${index}`,
}));

export function ListsSection() {
  const [searchTerm, setSearchTerm] = useState('');
  const [selected, setSelected] = useState('');
  const [isFetching, setIsFetching] = useState(false);
  const rows = ROWS.filter(({ name }) => containsText(name, searchTerm));
  return (
    <PanRoot style={styles.screen}>
      <SearchBar onChangeSearchTerm={setSearchTerm} showFilter={false} />
      <GroupedList
        getGroupKey={({ day }) => day}
        items={rows}
        isFetching={isFetching}
        getKey={({ name }) => name}
        noDataIcon={SearchIcon}
        noDataStringCode="cvl_no_search_results"
        onRefresh={() => undefined}
        renderHeader={(day) => (
          <StyledListStickyHeader badge1={`${day.length}`} text1={day[0].day} />
        )}
        renderItem={({ index, name }, isLast) => (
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
              isLast={isLast}
              isSelected={name === selected}
              onSelectionChange={setSelected}
              onSelectionChangeProperty={name}
              renderBody={() => (
                <>
                  <StyledListItemTitle numberOfLines={1} searchTerm={searchTerm}>
                    {name}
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
              renderFigure={() => <InitialsIcon>{name}</InitialsIcon>}
            />
          </StyledSwipeRow>
        )}
        testId="list"
      />
      <StyledButton onPress={() => setIsFetching(!isFetching)}>Fetching</StyledButton>
    </PanRoot>
  );
}

const styles = StyleSheet.create({
  hidden: { alignItems: 'flex-end', flex: 1, justifyContent: 'center', paddingRight: 10 },
  screen: { height: 640 },
});
