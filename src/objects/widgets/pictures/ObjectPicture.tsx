import { Path, Svg } from '@/platform/svg';
import { choosePicture } from './choosePicture';

const NEUTRAL = { fill: '#C4CCD1', edge: '#8A969E' };
const DARK = '#252D32';
const LIGHT = '#DCE7EC';
const SIGNAL = '#1071FF';
const EDGE = { strokeLinejoin: 'round', strokeWidth: 0.8 } as const;

interface ObjectPictureProps {
  type: string;
  color: string;
  size: number;
}

/** The built-in picture for an object's type and colour. */
export function ObjectPicture({ type, color, size }: ObjectPictureProps) {
  const { shape, paint } = choosePicture(type, color);
  return (
    <Svg height={size} viewBox="0 0 48 48" width={size}>
      {shape.neutral && (
        <Path {...EDGE} d={shape.neutral} fill={NEUTRAL.fill} stroke={NEUTRAL.edge} />
      )}
      <Path {...EDGE} d={shape.body} fill={paint.fill} stroke={paint.edge} />
      {shape.dark && <Path d={shape.dark} fill={DARK} />}
      {shape.light && <Path d={shape.light} fill={LIGHT} />}
      {shape.signal && <Path d={shape.signal} fill={SIGNAL} />}
    </Svg>
  );
}
