import Svg, { Path } from 'react-native-svg';
import { PAINTS } from './paints';
import { SHAPES } from './shapes';
export function ObjectPicture({ type, color, size }: any) {
  const shape = (SHAPES as any)[type]; const paint = (PAINTS as any)[color];
  return <Svg width={size} height={size} viewBox="0 0 48 48">
    {shape.neutral && <Path d={shape.neutral} fill="#C4CCD1" stroke="#8A969E" strokeWidth={0.8}/>}
    <Path d={shape.body} fill={paint.fill} stroke={paint.edge} strokeWidth={0.8} strokeLinejoin="round"/>
    {shape.dark && <Path d={shape.dark} fill="#38444D"/>}
    {shape.light && <Path d={shape.light} fill="#DCE7EC"/>}
    {shape.signal && <Path d={shape.signal} fill="#1071ff"/>}
  </Svg>;
}
