import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { addOrRemoveString } from '@/core/lists';
import { SearchBar } from '@/ui/controls/SearchBar';
import { SmartFilterButtonBar } from '@/ui/filters/SmartFilterButtonBar';
import { StyledContainer } from '@/ui/filters/StyledContainer';
import { VehiclesIcon } from '@/ui/icons/VehiclesIcon';
import { Header } from '@/ui/layout/Header';
import { StyledFlatList } from '@/ui/lists/StyledFlatList';
import { StyledListItemCheckbox } from '@/ui/lists/StyledListItemCheckbox';

const GROUPS = [
  'Long distance (48)',
  'North (12)',
  'Refrigerated trailers of the northern branches and their substitutes (7)',
  'South (0)',
];

export function PickListSection() {
  const [searchTerm, setSearchTerm] = useState('');
  const [chosen, setChosen] = useState<readonly string[]>(['North (12)']);
  const groups = GROUPS.filter((group) => group.toLowerCase().includes(searchTerm.toLowerCase()));
  return (
    <View style={styles.screen}>
      <Header counter={`${chosen.length}/${GROUPS.length}`} title="Groups of vehicles" />
      <StyledContainer>
        <SearchBar onChangeSearchTerm={setSearchTerm} showFilter={false} />
        <StyledFlatList
          data={groups}
          keyExtractor={(group) => group}
          noDataIcon={VehiclesIcon}
          noDataStringCode="cvl_no_groups_available"
          renderItem={({ index, item }) => (
            <StyledListItemCheckbox
              isLast={index === groups.length - 1}
              isSelected={chosen.includes(item)}
              onPress={() => setChosen(addOrRemoveString(chosen, item))}
              searchTerm={searchTerm}
              text={item}
            />
          )}
        />
      </StyledContainer>
      <SmartFilterButtonBar
        count="60"
        isResetButtonActive={chosen.length > 0}
        onReset={() => setChosen([])}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { height: 600 } });
