import type { ObjectColors } from '@/vocabulary/objectTypes';

interface Paint {
  fill: string;
  edge: string;
}

/** "uk" and "eu" are omitted because they are not colours. */
export const PAINTS: Readonly<Record<Exclude<ObjectColors, 'uk' | 'eu'>, Paint>> = {
  black: { fill: '#414B52', edge: '#12171A' },
  blue: { fill: '#2F7FD6', edge: '#1D5798' },
  green: { fill: '#45A85B', edge: '#2C7340' },
  grey: { fill: '#98A5AD', edge: '#66747D' },
  ivory: { fill: '#F3E6C2', edge: '#B5A374' },
  orange: { fill: '#F58F29', edge: '#B9620F' },
  red: { fill: '#DC3B35', edge: '#98211D' },
  white: { fill: '#FFFFFF', edge: '#8A969E' },
  yellow: { fill: '#F8CB1C', edge: '#B08B06' },
};
