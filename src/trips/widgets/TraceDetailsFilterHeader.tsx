import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { combineStrings } from '@/core/strings';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { Touchable } from '@/ui/base/Touchable';
import { createSearchBarStyles } from '@/ui/controls/SearchBar';
import { StyledFilterActiveIndicator } from '@/ui/controls/StyledFilterActiveIndicator';
import { CalendarIcon } from '@/ui/icons/CalendarIcon';
import { FilterOptionsIcon } from '@/ui/icons/FilterOptionsIcon';
import {
  selectTraceSmartFilterIsInitial,
  selectTraceSmartFilterSelectedInterval,
} from '../state/traceSmartFilter';

const createStyles = (theme: Theme) => ({
  ...createSearchBarStyles(theme),
  ...StyleSheet.create({
    period: { ...theme.fonts.bigBody, alignSelf: 'center', color: theme.textInputColor, flex: 1 },
  }),
});

/** Shows the trace's period where the other tabs have their search bar, and opens the filter. */
export function TraceDetailsFilterHeader() {
  const styles = useStyles(createStyles);
  const fill = useTheme().searchBarFilterIconFill;
  const { formatDate, translate } = useIntl();
  const { end, start } = useSelector(selectTraceSmartFilterSelectedInterval);
  const isInitial = useSelector(selectTraceSmartFilterIsInitial);
  const period = combineStrings(
    [formatDate(start), formatDate(end, undefined, '')],
    ` ${HTML_ENTITIES.NDASH} `,
  );
  return (
    <View style={styles.background}>
      <Touchable
        accessibilityHint={translate('cvl_aria_navigate_to_filter_screen')}
        accessibilityLabel={`${translate('mdx_general_period')} ${period}`}
        onPress={() => navigationService.navigate('traceFilter')}
        style={[styles.frame, styles.bar]}
        testId="trace-details-filter-header"
      >
        <View style={styles.searchIcon}>
          <CalendarIcon fill={fill} />
        </View>
        <Text numberOfLines={1} style={styles.period}>
          {period}
        </Text>
        <View style={styles.button}>
          <FilterOptionsIcon fill={fill} />
          {!isInitial && <StyledFilterActiveIndicator style={styles.filterActive} />}
        </View>
      </Touchable>
    </View>
  );
}
