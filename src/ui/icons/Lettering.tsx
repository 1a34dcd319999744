import { Path } from 'react-native-svg';

interface LetteringProps {
  color: string;
  path: string;
  width: number;
}

/** Letters of a logo, drawn as lines: a logo needs no font. */
export const Lettering = ({ color, path, width }: LetteringProps) => (
  <Path
    d={path}
    fill="none"
    stroke={color}
    strokeLinecap="round"
    strokeLinejoin="round"
    strokeWidth={width}
  />
);
