import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logger } from '@/core/logger';
import { containsText } from '@/core/search';
import { NAVIGATOR_ROUTE_NAMES } from '@/navigation/model/names';
import { navigationService } from '@/navigation/model/navigationService';
import {
  debugToFileName,
  isDebugToFileEnabled,
  readDebugLines,
  toggleDebugToFile,
} from '@/platform/debugLog';
import { shareText } from '@/platform/share';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { StyledSafeAreaView } from '@/ui/base/StyledSafeAreaView';
import { SearchBar } from '@/ui/controls/SearchBar';
import { StyledButton } from '@/ui/controls/StyledButton';
import { Header } from '@/ui/layout/Header';
import { Highlight } from '@/ui/lists/Highlight';
import { StyledFlatList } from '@/ui/lists/StyledFlatList';

/** This screen is for support staff, so it is not translated. */
const SHARE = 'Share';

const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  return StyleSheet.create({
    buttonBar: {
      flexDirection: 'row',
      gap: gutter,
      justifyContent: 'flex-end',
      paddingHorizontal: gutter,
      paddingTop: gutter,
    },
    line: {
      borderBottomColor: theme.borderColor,
      borderBottomWidth: px(theme.borderWidth),
      padding: gutter,
    },
  });
};

/** Lets the user enable, read and share the debug log for support. */
export default function MoreDebug() {
  const styles = useStyles(createStyles);
  const [isEnabled, setIsEnabled] = useState<boolean>();
  const [lines, setLines] = useState<readonly string[]>();
  const [searchTerm, setSearchTerm] = useState('');
  const found = (lines ?? []).filter((line) => containsText(line, searchTerm));

  useEffect(() => {
    isDebugToFileEnabled().then(setIsEnabled);
    readDebugLines().then(setLines);
  }, []);

  const toggle = () => {
    setIsEnabled(!isEnabled);
    setLines([]);
    toggleDebugToFile(!isEnabled);
  };
  const share = () => shareText(debugToFileName, found.toReversed().join('\n')).catch(logger.warn);

  return (
    <StyledSafeAreaView>
      <Header
        onPress={() => navigationService.navigate(NAVIGATOR_ROUTE_NAMES.MORE_SCREEN_ABOUT)}
        title="Debug"
      />
      <View style={styles.buttonBar}>
        <StyledButton disabled={found.length === 0} onPress={share}>
          {SHARE}
        </StyledButton>
        <StyledButton disabled={isEnabled === undefined} onPress={toggle}>
          {isEnabled ? 'Disable' : 'Enable'}
        </StyledButton>
      </View>
      <SearchBar defaultValue={searchTerm} onChangeSearchTerm={setSearchTerm} showFilter={false} />
      <StyledFlatList
        data={found}
        inverted
        isFetching={!lines}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => (
          <View style={styles.line}>
            <Highlight searchTerm={searchTerm} selectable>
              {item}
            </Highlight>
          </View>
        )}
      />
    </StyledSafeAreaView>
  );
}
