import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { addOrRemoveString } from '@/core/lists';
import { containsText } from '@/core/search';
import { PickList } from '@/ui/filters/PickList';
import { SmartFilterButtonBar } from '@/ui/filters/SmartFilterButtonBar';
import { VehiclesIcon } from '@/ui/icons/VehiclesIcon';
import { Header } from '@/ui/layout/Header';

const GROUPS = [
  'Long distance (48)',
  'North (12)',
  'Refrigerated trailers of the northern branches and their substitutes (7)',
  'South (0)',
];

const getText = (group: string) => group;

export function PickListSection() {
  const [searchTerm, setSearchTerm] = useState('');
  const [chosen, setChosen] = useState<readonly string[]>(['North (12)']);
  return (
    <View style={styles.screen}>
      <Header counter={`${chosen.length}/${GROUPS.length}`} title="Groups of vehicles" />
      <PickList
        getId={getText}
        getText={getText}
        items={GROUPS.filter((group) => containsText(group, searchTerm))}
        noDataIcon={VehiclesIcon}
        noDataStringCode="cvl_no_groups_available"
        onChangeSearchTerm={setSearchTerm}
        onPick={(group) => setChosen(addOrRemoveString(chosen, group))}
        searchTerm={searchTerm}
        selectedIds={chosen}
        testId="pick-group"
      />
      <SmartFilterButtonBar
        count="60"
        isResetButtonActive={chosen.length > 0}
        onReset={() => setChosen([])}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { height: 600 } });
