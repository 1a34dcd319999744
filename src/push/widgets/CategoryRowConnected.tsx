/*
 * Renders a category as a row with two separate controls: a link to the category's own screen and
 * a switch for its topics. The row itself reads just the filter mark from the store, while
 * `CategorySwitchConnected` reads the on/off state. The translated title serves both as the
 * visible text and as the label of the switch.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { Touchable } from '@/ui/base/Touchable';
import { FilterOptionsIcon } from '@/ui/icons/FilterOptionsIcon';
import { type Category, getCategoryRoute } from '../model/topics';
import { selectIsCategoryFiltered } from '../state/pushNotificationSubscriptions';
import { CategorySwitchConnected } from './CategorySwitchConnected';
import { FilterMark } from './FilterMark';

interface CategoryRowProps {
  category: Category;
  /**
   * Blocks the link and the switch alike, but the fading style here applies to the link alone.
   */
  disabled: boolean;
}

const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  // The link takes the free width through `flex: 1`, which keeps the switch at the right edge. The
  // row pads only its right side, because the link brings its own padding.
  return StyleSheet.create({
    row: { alignItems: 'center', flexDirection: 'row', gap: gutter, paddingRight: gutter },
    link: {
      alignItems: 'center',
      flex: 1,
      flexDirection: 'row',
      gap: gutter,
      minHeight: 56,
      padding: gutter,
    },
    disabled: { opacity: Number(theme.buttonDisabledOpacity) },
    title: { ...theme.fonts.bigBody, color: theme.cardTextColor, flex: 1 },
    separator: { backgroundColor: theme.borderColor, height: 32, width: px(theme.borderWidth) },
  });
};

export function CategoryRowConnected({ category, disabled }: CategoryRowProps) {
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  // The selector returns a boolean, so a store change renders this row again only when the mark
  // has to appear or go.
  const isFiltered = useSelector((state: State) => selectIsCategoryFiltered(state, category));
  const title = translate(category.title);
  return (
    <View style={styles.row}>
      <Touchable
        disabled={disabled}
        onPress={() => navigationService.navigate(getCategoryRoute(category))}
        style={[styles.link, disabled && styles.disabled]}
      >
        <Text style={styles.title}>{title}</Text>
        <FilterMark Icon={FilterOptionsIcon} isActive={isFiltered} />
      </Touchable>
      <View style={styles.separator} />
      <CategorySwitchConnected category={category} disabled={disabled} label={title} />
    </View>
  );
}
