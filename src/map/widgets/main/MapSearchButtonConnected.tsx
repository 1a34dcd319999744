import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { Touchable } from '@/ui/base/Touchable';
import { ClearButton } from '@/ui/controls/ClearButton';
import { createSearchBarStyles, FilterButton } from '@/ui/controls/SearchBar';
import { ArrowLeftIcon } from '@/ui/icons/ArrowLeftIcon';
import { SearchIcon } from '@/ui/icons/SearchIcon';
import { BackContext } from '@/ui/layout/BackContext';
import { selectMapModuleCounter, selectMapModuleShowFilterActive } from '../../state/mapFilter';
import {
  resetMapModuleSearchTerm,
  resetMapModuleSelection,
  selectMapModuleSearchTerm,
} from '../../state/mapModule';
import { selectFleetLoadStatus } from '../../state/mapObjects';

const createStyles = (theme: Theme) => ({
  ...createSearchBarStyles(theme),
  ...StyleSheet.create({
    shadow: { boxShadow: `0 1px 4px ${theme.mapSearchSearchBarBoxShadowColor}` },
    search: { alignItems: 'center', flex: 1, flexDirection: 'row' },
    text: { ...theme.fonts.bigBody, color: theme.textInputColor, flexShrink: 1 },
    hint: { ...theme.fonts.bigBody, color: theme.textInputPlaceholderTextColor },
    counter: { paddingLeft: 5, paddingRight: px(theme.gridGutter) },
  }),
});

const selectCounter = (state: State) =>
  selectFleetLoadStatus(state) === 'loaded' ? selectMapModuleCounter(state) : '';

/** Looks like a search bar, but opens the search screen. */
export function MapSearchButtonConnected() {
  const styles = useStyles(createStyles);
  const theme = useTheme();
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const counter = useSelector(selectCounter);
  const searchTerm = useSelector(selectMapModuleSearchTerm);
  const goBack = useContext(BackContext);

  return (
    <View style={[styles.frame, styles.shadow]}>
      {goBack && (
        <Touchable
          accessibilityLabel={translate('cvl_aria_go_back')}
          isBack
          onPress={goBack}
          style={styles.searchIcon}
          testId="map-back-button"
        >
          <ArrowLeftIcon fill={theme.searchBarPlaceholderIconFillBack} />
        </Touchable>
      )}
      <Touchable
        accessibilityHint={translate('cvl_search')}
        onPress={() => {
          dispatch(resetMapModuleSelection());
          navigationService.navigate('map/search');
        }}
        style={styles.search}
        testId="search-button"
      >
        {!goBack && (
          <View style={styles.searchIcon}>
            <SearchIcon fill={theme.searchBarPlaceholderIconFill} />
          </View>
        )}
        <Text numberOfLines={1} style={[styles.text, searchTerm === '' && styles.hint]}>
          {searchTerm || translate('cvl_search')}
        </Text>
        {counter !== '' && <Text style={[styles.hint, styles.counter]}>({counter})</Text>}
      </Touchable>
      <ClearButton
        isVisible={searchTerm !== ''}
        onPress={() => dispatch(resetMapModuleSearchTerm())}
      />
      <FilterButton
        isActive={useSelector(selectMapModuleShowFilterActive)}
        onPress={() => {
          dispatch(resetMapModuleSelection());
          navigationService.navigate('objectFilter');
        }}
        testId="filter-button"
      />
    </View>
  );
}
