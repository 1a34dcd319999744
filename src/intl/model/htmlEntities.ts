export const HTML_ENTITIES = {
  /** Placeholder for a missing date or value. */
  MDASH: '\u2014',
  NBSP: '\u00a0',
  NDASH: '\u2013',
} as const;
