import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type ComponentType, type ReactElement, type Ref, useState } from 'react';
import { type Insets, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { invertedKeys, invertedWheel } from '@/platform/invertedScrolling';
import { listDismissMode } from '@/platform/keepFocus';
import { NATIVE_DRIVER } from '@/platform/nativeDriver';
import { keepRowOrder } from '@/platform/rowOrder';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles } from '@/theme/ThemeContext';
import { getTestId } from '@/ui/base/testId';
import { useTimeout } from '@/ui/base/useTimeout';
import { StyledLoadingIndicator } from '@/ui/controls/StyledLoadingIndicator';
import type { IconProps } from '@/ui/icons/Icon';
import { EmptyState } from '@/ui/layout/EmptyState';
import { LoadFailure } from '@/ui/layout/LoadFailure';
import { ListCell } from './ListCell';
import { ListNotice } from './ListNotice';
import { RowContext } from './RowContext';
import { useColumnChange } from './useColumnChange';
import { useFirstRowsFirst } from './useFirstRowsFirst';
import { useScrollOnReturn } from './useScrollOnReturn';
import { useStayAtTop } from './useStayAtTop';

export type StyledFlatListRef<Item> = FlashListRef<Item>;

type ForwardedProps =
  | 'drawDistance'
  | 'inverted'
  | 'keyboardShouldPersistTaps'
  | 'numColumns'
  | 'onScroll'
  | 'onViewableItemsChanged'
  | 'viewabilityConfig';

export interface StyledFlatListProps<Item> extends Pick<FlashListProps<Item>, ForwardedProps> {
  /** Padding around the scrolled content. */
  contentInset?: Insets;
  data: readonly Item[];
  /** An empty list then shows the failure, with a retry button if there is an `onRefresh`. */
  hasFailed?: boolean;
  hideNoDataIndicator?: boolean;
  isFetching?: boolean;
  /** The response reached the service's limit, so entries may be missing. */
  isTruncated?: boolean;
  /** Rows are recycled, so any state in a row must be tied to this key; see `RowContext`. */
  keyExtractor: (item: Item, index: number) => string;
  noDataIcon?: ComponentType<IconProps>;
  noDataStringCode?: string;
  /** Enables pull-to-refresh. */
  onRefresh?: () => void;
  ref?: Ref<StyledFlatListRef<Item>>;
  renderItem: (row: { index: number; item: Item }) => ReactElement | null;
  stickyHeaderIndices?: readonly number[];
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    list: { backgroundColor: theme.styledFlatListBackgroundColor, flex: 1 },
  });

/** Keeps the refresh indicator visible long enough to be noticed. */
const MIN_REFRESH_DURATION = 1000;

/** A virtualised list with loading and empty states. */
export function StyledFlatList<Item>({
  contentInset,
  data,
  hasFailed = false,
  hideNoDataIndicator,
  inverted = false,
  isFetching = false,
  isTruncated = false,
  keyExtractor,
  noDataIcon,
  noDataStringCode,
  onRefresh,
  ref,
  renderItem,
  stickyHeaderIndices = [],
  style,
  testId,
  ...props
}: StyledFlatListProps<Item>) {
  const styles = useStyles(createStyles);
  const [isPulled, setIsPulled] = useState(false);
  const rows = useFirstRowsFirst(data);
  const newestKey = inverted && rows[0] ? keyExtractor(rows[0], 0) : undefined;
  const list = useStayAtTop(rows, ref, newestKey);
  useScrollOnReturn(list);
  useColumnChange(list, props.numColumns);
  useTimeout(() => setIsPulled(false), isPulled && !isFetching ? MIN_REFRESH_DURATION : undefined);

  const headers = new Set(stickyHeaderIndices.filter((index) => index < rows.length));
  const emptyState = !hideNoDataIndicator && noDataIcon && noDataStringCode && (
    <EmptyState icon={noDataIcon} textKey={noDataStringCode} />
  );
  const noData = isFetching ? (
    <StyledLoadingIndicator />
  ) : hasFailed ? (
    <LoadFailure onRetry={onRefresh} />
  ) : (
    emptyState || null
  );

  return (
    <View {...keepRowOrder} {...(inverted && invertedWheel)} style={[styles.list, style]}>
      {isTruncated && <ListNotice textKey="app_list_truncated" />}
      <FlashList
        CellRendererComponent={ListCell}
        keyboardDismissMode={listDismissMode}
        keyboardShouldPersistTaps="handled"
        {...props}
        {...(inverted && invertedKeys)}
        {...getTestId(testId)}
        contentContainerStyle={{
          // Lets the empty state fill the list, so that it is centred.
          flexGrow: data.length === 0 ? 1 : undefined,
          paddingBottom: contentInset?.bottom,
          paddingLeft: contentInset?.left,
          paddingRight: contentInset?.right,
          paddingTop: contentInset?.top,
        }}
        data={rows}
        getItemType={(_, index) => (headers.has(index) ? 'header' : 'row')}
        inverted={inverted}
        keyExtractor={keyExtractor}
        ListEmptyComponent={noData}
        onRefresh={
          onRefresh &&
          (() => {
            setIsPulled(true);
            onRefresh();
          })
        }
        ref={list}
        refreshing={isPulled}
        renderItem={({ index, item }) => (
          <RowContext value={keyExtractor(item, index)}>{renderItem({ index, item })}</RowContext>
        )}
        stickyHeaderConfig={{ useNativeDriver: NATIVE_DRIVER }}
        stickyHeaderIndices={[...headers]}
      />
    </View>
  );
}
