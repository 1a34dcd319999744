/** The product emblem in a 114 × 114 box: two roads leading to one destination. */
export const EMBLEM_SIZE = 114;
export const EMBLEM_ROADS = [
  'M16 90V56A34 34 0 0 1 50 22H58',
  'M52 90V76A22 22 0 0 1 74 54H98',
] as const;
export const EMBLEM_ROAD_WIDTH = 20;
export const EMBLEM_DESTINATION = { cx: 92, cy: 22, r: 13 } as const;
