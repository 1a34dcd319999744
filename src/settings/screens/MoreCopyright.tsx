import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { addOrRemoveString } from '@/core/lists';
import { containsText } from '@/core/search';
import { useIntl } from '@/intl/model/useIntl';
import { NAVIGATOR_ROUTE_NAMES } from '@/navigation/model/names';
import { navigationService } from '@/navigation/model/navigationService';
import { SearchBar } from '@/ui/controls/SearchBar';
import { StyledKeyboardAvoidingView } from '@/ui/controls/StyledKeyboardAvoidingView';
import { SearchIcon } from '@/ui/icons/SearchIcon';
import { Header } from '@/ui/layout/Header';
import { READABLE_WIDTH } from '@/ui/layout/StyledTabContent';
import { StyledFlatList } from '@/ui/lists/StyledFlatList';
import { copyrightConfig } from '../model/copyrightConfig';
import {
  changeCopyrightModuleSearchTerm,
  selectCopyrightModuleSearchTerm,
} from '../state/copyrightModule';
import { CopyrightListItem } from '../widgets/CopyrightListItem';

const styles = StyleSheet.create({
  column: { alignSelf: 'center', flex: 1, maxWidth: READABLE_WIDTH, width: '100%' },
});

/** Lists the app's open-source packages and their licences. */
export default function MoreCopyright() {
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const searchTerm = useSelector(selectCopyrightModuleSearchTerm);
  const [selectedIds, setSelectedIds] = useState<readonly string[]>([]);
  const found = copyrightConfig.filter(({ packageName }) => containsText(packageName, searchTerm));
  return (
    <StyledKeyboardAvoidingView>
      <Header
        onPress={() => navigationService.navigate(NAVIGATOR_ROUTE_NAMES.MORE_SCREEN_ABOUT)}
        title={translate('cvl_third_party_libraries')}
      />
      <View style={styles.column}>
        <SearchBar
          defaultValue={searchTerm}
          onChangeSearchTerm={(term) => dispatch(changeCopyrightModuleSearchTerm(term))}
          showFilter={false}
        />
        <StyledFlatList
          data={found}
          keyExtractor={({ id }) => id}
          noDataIcon={SearchIcon}
          noDataStringCode="cvl_no_search_results"
          renderItem={({ item }) => (
            <CopyrightListItem
              isSelected={selectedIds.includes(item.id)}
              onPress={() => setSelectedIds(addOrRemoveString(selectedIds, item.id))}
              packageLicence={item}
              searchTerm={searchTerm}
            />
          )}
        />
      </View>
    </StyledKeyboardAvoidingView>
  );
}
