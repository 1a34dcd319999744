/*
 * Turns one card description into a group of toggle buttons. The type of a choice is the key for
 * everything: it looks up the count and the on state, and it is what a press dispatches. The press
 * only changes the store, and the new state comes back through the selectors.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { selectJoinedStatus } from '@/core/resource/loadStatus';
import type { State } from '@/core/types';
import { useIntl } from '@/intl/model/useIntl';
import {
  changeObjectSmartFilterFilters,
  selectObjectSmartFilterFilters,
} from '@/objects/state/objectSmartFilter';
import { selectFilteredObjectsLoadStatus } from '@/objects/state/objectsLoadStatus';
import { px } from '@/theme/px';
import { useTheme } from '@/theme/ThemeContext';
import { LabelButtonGroup } from '@/ui/controls/LabelButtonGroup';
import { selectObjectSmartFilterTypeCounts } from '../state/objectFilterCounts';
import type { FilterCard } from './filterCards';

/** Each toggle shows how many objects it would add. */
export function FilterCardConnected({ card }: { card: FilterCard }) {
  const theme = useTheme();
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const filters = useSelector(selectObjectSmartFilterFilters);
  const counts = useSelector(selectObjectSmartFilterTypeCounts);
  // A card with a resource waits for that as well as for the objects. If the objects are loaded
  // but the couplings are still loading, the coupling counts stay undefined, since they would be
  // computed without the data they test.
  const isCounted = useSelector(
    (state: State) =>
      selectFilteredObjectsLoadStatus(state) === 'loaded' &&
      (!card.resource || selectJoinedStatus(state, [card.resource]) === 'loaded'),
  );
  // A card without a condition yields undefined here, which becomes true; a false from the
  // condition stays false.
  const isOffered = useSelector((state: State) => card.selectIsOffered?.(state) ?? true);
  // Must stay below the hooks. The condition can change while the card is mounted, and React needs
  // the same hooks on each render.
  if (!isOffered) return null;
  const width = theme.smartFilterButtonGroupIconWidth;
  return (
    <LabelButtonGroup
      buttons={card.choices.map(({ Icon, text, type }) => ({
        count: isCounted ? counts[type] : undefined,
        icon: Icon && (
          <View style={[styles.icon, { width: px(width) }]}>
            <Icon
              fill={theme.smartFilterButtonGroupIconFill}
              height={theme.smartFilterButtonGroupIconHeight}
              width={width}
            />
          </View>
        ),
        isActive: filters[type],
        onPress: () => dispatch(changeObjectSmartFilterFilters(type)),
        text: translate(text),
      }))}
      headline={translate(card.headline)}
      numberOfLines={0}
    />
  );
}

/**
 * Centres an icon that comes out narrower than its box. The availability icons, for one, ignore
 * the width passed to them.
 */
const styles = StyleSheet.create({ icon: { alignItems: 'center' } });
