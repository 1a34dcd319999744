/*
 * Writes a position as degrees, minutes and seconds with translated hemisphere letters, latitude
 * first.
 */
import { convert2Dms } from '@/core/numbers';
import { translate } from '@/intl/model/translate';
import type { Position } from '@/vocabulary/basics';
import { isValidPosition } from '@/vocabulary/positions';

function formatDegrees(degrees: number, hemisphere: string): string {
  // The sign is shown by the hemisphere alone: -1.25 becomes 1° 15' 0" W.
  const { deg, min, sec } = convert2Dms(degrees);
  return `${deg}° ${min}' ${sec}" ${translate(hemisphere)}`;
}

/**
 * Degrees, minutes and seconds, truncated rather than rounded. Returns '' for an invalid position.
 */
export function formatPosition(position: Partial<Position> | null | undefined): string {
  if (!isValidPosition(position)) return '';
  const { latitude, longitude } = position;
  // Zero isn't negative, so the equator counts as north and the prime meridian as east.
  return [
    formatDegrees(latitude, latitude < 0 ? 'rv_latitude_south' : 'rv_latitude_north'),
    formatDegrees(longitude, longitude < 0 ? 'rv_longitude_west' : 'rv_longitude_east'),
  ].join(', ');
}
