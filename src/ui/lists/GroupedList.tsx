import type { ReactElement } from 'react';
import { type DateValue, getDayMonthYear } from '@/intl/model/dates';
import { formatSeparatorTime } from '@/intl/model/formatSeparatorTime';
import { useIntl } from '@/intl/model/useIntl';
import { type GroupedRow, groupRows } from './groupRows';
import { StyledFlatList, type StyledFlatListProps } from './StyledFlatList';
import { StyledListStickyHeader } from './StyledListStickyHeader';

type ListProps<Item> = Omit<
  StyledFlatListProps<GroupedRow<Item>>,
  'data' | 'keyExtractor' | 'renderItem' | 'stickyHeaderIndices'
>;

interface CommonProps<Item> extends ListProps<Item> {
  getKey: (item: Item) => string;
  /** Sorted so that the items of a group are adjacent. */
  items: readonly Item[];
  /** `isLast` marks the last item of its group. */
  renderItem: (item: Item, isLast: boolean) => ReactElement | null;
}

interface GroupedListProps<Item> extends CommonProps<Item> {
  getGroupKey: (item: Item) => string;
  renderHeader: (group: readonly [Item, ...Item[]]) => ReactElement;
}

/** A list with a sticky header above each group of items. */
export function GroupedList<Item>({
  getGroupKey,
  getKey,
  items,
  renderHeader,
  renderItem,
  ...props
}: GroupedListProps<Item>) {
  const rows = groupRows(items, getKey, getGroupKey);
  return (
    <StyledFlatList
      {...props}
      data={rows}
      keyExtractor={({ key }) => key}
      renderItem={({ item: row }) =>
        'group' in row ? renderHeader(row.group) : renderItem(row.item, row.isLast)
      }
      stickyHeaderIndices={rows.flatMap((row, index) => ('group' in row ? index : []))}
    />
  );
}

interface DayListProps<Item> extends CommonProps<Item> {
  /** Shown at the end of a day's header. */
  formatSummary?: (day: readonly Item[]) => string;
  getTime: (item: Item) => DateValue;
  summaryIcon?: ReactElement;
}

/** A chronological list under the headers "Today", "Yesterday" and dates. */
export function DayList<Item>({
  formatSummary,
  getTime,
  summaryIcon,
  ...props
}: DayListProps<Item>) {
  const { localize } = useIntl();
  return (
    <GroupedList
      {...props}
      getGroupKey={(item) => getDayMonthYear(getTime(item))}
      renderHeader={(day) => (
        <StyledListStickyHeader
          icon2={summaryIcon}
          text1={localize(formatSeparatorTime, getTime(day[0]))}
          text2={formatSummary && localize(formatSummary, day)}
        />
      )}
    />
  );
}
