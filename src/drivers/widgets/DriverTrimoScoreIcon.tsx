/*
 * Maps a score status to a face and a theme colour, and draws that face. Both come from one table,
 * so a new status needs a single new entry.
 */
import type { Theme } from '@/theme/defaultTheme';
import { useTheme } from '@/theme/ThemeContext';
import { FaceHappyIcon } from '@/ui/icons/FaceHappyIcon';
import { FaceNeutralIcon } from '@/ui/icons/FaceNeutralIcon';
import { FaceSadIcon } from '@/ui/icons/FaceSadIcon';
import type { TrimoScoreStatus } from '../model/driverScore';

/**
 * `as const` keeps the colour names as literal theme keys, which lets them index the theme.
 */
const BUCKETS = {
  happy: { color: 'trimoScoreIconFillColorHappy', Face: FaceHappyIcon },
  neutral: { color: 'trimoScoreIconFillColorNeutral', Face: FaceNeutralIcon },
  sad: { color: 'trimoScoreIconFillColorSad', Face: FaceSadIcon },
} as const;

export const getTrimoScoreColor = (theme: Theme, status: TrimoScoreStatus): string =>
  theme[BUCKETS[status].color];

interface DriverTrimoScoreIconProps {
  height?: string;
  status: TrimoScoreStatus;
  width?: string;
}

/**
 * Height and width fall back to the theme independently, so passing just a height keeps the
 * theme's width.
 */
export function DriverTrimoScoreIcon({ height, status, width }: DriverTrimoScoreIconProps) {
  const theme = useTheme();
  const { Face } = BUCKETS[status];
  return (
    <Face
      fill={getTrimoScoreColor(theme, status)}
      height={height ?? theme.trimoScoreIconHeight}
      width={width ?? theme.trimoScoreIconWidth}
    />
  );
}
