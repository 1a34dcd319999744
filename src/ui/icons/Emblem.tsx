import { Circle, G, Path } from '@/platform/svg';
import { EMBLEM_DESTINATION, EMBLEM_ROAD_WIDTH, EMBLEM_ROADS } from './emblemShapes';

interface EmblemProps {
  color: string;
  transform?: string;
}

export function Emblem({ color, transform }: EmblemProps) {
  return (
    <G transform={transform}>
      <Path
        d={EMBLEM_ROADS.join('')}
        fill="none"
        stroke={color}
        strokeLinecap="round"
        strokeWidth={EMBLEM_ROAD_WIDTH}
      />
      <Circle {...EMBLEM_DESTINATION} fill={color} />
    </G>
  );
}
