import { useEffect, useEffectEvent, useRef } from 'react';
import { type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Touchable } from '@/ui/base/Touchable';
import { getTestId } from '@/ui/base/testId';
import { FilterOptionsIcon } from '@/ui/icons/FilterOptionsIcon';
import { SearchIcon } from '@/ui/icons/SearchIcon';
import { ClearButton } from './ClearButton';
import { createFieldStyles } from './fieldStyles';
import { StyledFilterActiveIndicator } from './StyledFilterActiveIndicator';
import { type TextFieldOptions, useTextField } from './useTextField';

interface SearchBarProps extends Omit<TextFieldOptions, 'onChange'> {
  onChangeSearchTerm?: (searchTerm: string) => void;
  onShowSmartFilterScreen?: () => void;
  showFilter?: boolean;
  showFilterActive?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const createSearchBarStyles = (theme: Theme) => ({
  ...createFieldStyles(theme),
  ...StyleSheet.create({
    background: { backgroundColor: theme.searchBarBackgroundColor },
    bar: { margin: px(theme.gridGutter) },
    searchIcon: { alignItems: 'center', justifyContent: 'center', width: 40 },
    searchInput: { paddingLeft: 0 },
    filterActive: { right: 7, top: 7 },
  }),
});

interface FilterButtonProps {
  isActive: boolean;
  onPress: () => void;
  testId?: string;
}

/** The trailing button of a search bar. */
export function FilterButton({
  isActive,
  onPress,
  testId = 'searchBar-filterButton',
}: FilterButtonProps) {
  const styles = useStyles(createSearchBarStyles);
  const theme = useTheme();
  const { translate } = useIntl();
  return (
    <Touchable
      accessibilityHint={translate('cvl_aria_navigate_to_filter_screen')}
      accessibilityLabel={translate('cvl_aria_go_to_filter')}
      onPress={onPress}
      style={styles.button}
      testId={testId}
    >
      <FilterOptionsIcon
        {...getTestId('searchBar-filterButtonIcon')}
        fill={theme.searchBarFilterIconFill}
      />
      {isActive && (
        <StyledFilterActiveIndicator
          {...getTestId('searchBar-filterButtonActive')}
          style={styles.filterActive}
        />
      )}
    </Touchable>
  );
}

export function SearchBar({
  defaultValue = '',
  onChangeSearchTerm,
  onShowSmartFilterScreen,
  showFilter = true,
  showFilterActive = false,
  style,
  ...options
}: SearchBarProps) {
  const styles = useStyles(createSearchBarStyles);
  const theme = useTheme();
  const { translate } = useIntl();
  const hint = translate('cvl_search');
  const reportedTerm = useRef(defaultValue);
  const { clear, empty, field, hasFocus, input } = useTextField({
    ...options,
    defaultValue,
    // A press on a row blurs the field, and new results would replace that row.
    flushesOnBlur: false,
    onChange: (searchTerm) => {
      reportedTerm.current = searchTerm;
      onChangeSearchTerm?.(searchTerm);
    },
  });
  const isEmpty = defaultValue === '';
  const emptyAfterReset = useEffectEvent(() => {
    // If the user has emptied the field, it may already hold the start of the next term.
    if (reportedTerm.current !== '') empty();
  });
  useEffect(() => {
    if (isEmpty) emptyAfterReset();
  }, [isEmpty]);

  return (
    <View style={styles.background}>
      <View style={[styles.frame, styles.bar, hasFocus && styles.frameFocus, style]}>
        <View {...getTestId('searchBar-iconWrapper')} style={styles.searchIcon}>
          <SearchIcon {...getTestId('searchBar-icon')} fill={theme.searchBarPlaceholderIconFill} />
        </View>
        <TextInput
          {...field}
          {...getTestId('searchBar-input')}
          accessibilityLabel={hint}
          // Autocorrect would mangle number plates and names.
          autoCorrect={false}
          placeholder={hint}
          placeholderTextColor={theme.textInputPlaceholderTextColor}
          ref={input}
          returnKeyType="search"
          style={[styles.input, styles.searchInput]}
        />
        <ClearButton isVisible={hasFocus || defaultValue !== ''} onPress={clear} />
        {showFilter && (
          <FilterButton isActive={showFilterActive} onPress={() => onShowSmartFilterScreen?.()} />
        )}
      </View>
    </View>
  );
}
