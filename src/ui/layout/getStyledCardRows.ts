import { cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';

interface RowProps {
  showSeparator?: boolean;
}

/** Drops empty rows and adds separators between the rest. */
export const getStyledCardRows = (rows: readonly ReactNode[]): ReactElement<RowProps>[] =>
  rows
    .flatMap((row, position) =>
      isValidElement<RowProps>(row) ? { key: `styled-card-row-${position}`, row } : [],
    )
    .map(({ key, row }, index) => cloneElement(row, { key, showSeparator: index > 0 }));
