import { useWindowDimensions } from 'react-native';

/** From this width on, two phone-sized columns fit. */
const TWO_COLUMNS_WIDTH = 700;

/** Matches the height of the neighbouring cell. */
export const FILLED_CELL = { flexGrow: 1 };

/**
 * Lays a list out in two columns on tablets. Not for chronological lists, which read best from top
 * to bottom. `isLast` holds for every cell of the last line.
 */
export function useListColumns(ids: readonly string[]) {
  const numColumns = useWindowDimensions().width < TWO_COLUMNS_WIDTH ? 1 : 2;
  const lastLine = Math.floor((ids.length - 1) / numColumns) * numColumns;
  const [lastId, besideLastId] = ids.slice(lastLine);
  return { isLast: (id: string) => id === lastId || id === besideLastId, numColumns };
}
