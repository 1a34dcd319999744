import { cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';

interface RowProps {
  showSeparator?: boolean;
}

/** The rows that are there, with a line between each and the one before. */
export const getStyledCardRows = (rows: readonly ReactNode[]): ReactElement<RowProps>[] =>
  rows
    .flatMap((row, position) =>
      isValidElement<RowProps>(row) ? { key: `styled-card-row-${position}`, row } : [],
    )
    .map(({ key, row }, index) => cloneElement(row, { key, showSeparator: index > 0 }));
