/** Path data shared by several icons. */

export const circle = (x: number, y: number, radius: number): string =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 1 ${2 * radius} 0a${radius} ${radius} 0 1 1 ${-2 * radius} 0z`;

/**
 * Builds a closed path clockwise from the top left. `box(5, 9, 38, 30, 4)` starts at (9, 9), runs
 * 30 across, turns by an arc of radius 4 and runs 22 down. `corner` must not exceed half the
 * shorter side, or the straight runs turn negative.
 */
export function box(x: number, y: number, width: number, height: number, corner = 0): string {
  // With corner 0 no arc is written, and the sides meet at right angles.
  const arc = (dx: number, dy: number) => (corner ? `a${corner} ${corner} 0 0 1 ${dx} ${dy}` : '');
  const across = width - 2 * corner;
  const down = height - 2 * corner;
  return [
    `M${x + corner} ${y}h${across}`,
    `${arc(corner, corner)}v${down}`,
    `${arc(-corner, corner)}h${-across}`,
    `${arc(-corner, -corner)}v${-down}`,
    `${arc(corner, -corner)}z`,
  ].join('');
}

export const CAR =
  'M11 23l3-9.5A5 5 0 0 1 18.8 10h10.4a5 5 0 0 1 4.8 3.5L37 23M10 23h28a4 4 0 0 1 4 4v9H6v-9a4 4 0 0 1 4-4zM10 36v4M38 36v4M14 29.5h1M33 29.5h1';
/**
 * Fills only x 23 to 45 and y 26 to 44. It starts with an absolute move, so it can be appended to
 * another path.
 */
export const SMALL_CAR =
  'M25.5 33l2-5.2A2.8 2.8 0 0 1 30.1 26h7.8a2.8 2.8 0 0 1 2.6 1.8l2 5.2M25 33h18a2 2 0 0 1 2 2v7H23v-7a2 2 0 0 1 2-2zM26 42v2M42 42v2';
export const CLIPBOARD =
  'M17 9h-5a4 4 0 0 0-4 4v26a4 4 0 0 0 4 4h24a4 4 0 0 0 4-4V13a4 4 0 0 0-4-4h-5M17 12V9a7 5 0 0 1 14 0v3z';
/**
 * The face is centred at (24, 27), below the middle of the box, to leave room for the button.
 * Hands must start from there.
 */
export const STOPWATCH = `${circle(24, 27, 16)}M24 11V5M19 5h10M36 14l3-3`;
export const ENVELOPE = `${box(5, 9, 38, 30, 4)}M6.5 12.5 24 26l17.5-13.5`;
export const OPEN_ENVELOPE =
  'M23 39H9a4 4 0 0 1-4-4V13a4 4 0 0 1 4-4h30a4 4 0 0 1 4 4v9M6.5 12.5 24 26l17.5-13.5';
export const EYE = `M4 24C9 14 16 10 24 10s15 4 20 14c-5 10-12 14-20 14S9 34 4 24z${circle(24, 24, 6)}`;
export const FOLDED_MAP = 'M6 12l12-5 12 5 12-5v29l-12 5-12-5-12 5zM18 7v29M30 12v29';
export const PENNANT = 'M12 43V6l27 10.5L12 27';
export const HAND_TRUCK = `M6 7h5l8 27M23 37l19-5.5${circle(20, 38, 4)}`;
/**
 * Has eyes but no mouth; that has to be appended.
 */
export const FACE = `${circle(24, 24, 18)}M17.5 19.5v1M30.5 19.5v1`;
export const BATTERY = `${box(12, 10, 24, 33, 4)}M20 5h8`;
export const BANNER =
  'M6 6v36M42 6v36M8 9h6.4v6.4H8zM20.8 9h6.4v6.4h-6.4zM33.6 9H40v6.4h-6.4zM14.4 15.4h6.4v6.4h-6.4zM27.2 15.4h6.4v6.4h-6.4zM8 21.8h6.4v6.4H8zM20.8 21.8h6.4v6.4h-6.4zM33.6 21.8H40v6.4h-6.4z';
