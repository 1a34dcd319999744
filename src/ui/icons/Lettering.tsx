import { Path } from '@/platform/svg';

interface LetteringProps {
  color: string;
  path: string;
  width: number;
}

/** Logo lettering, drawn as strokes so that it needs no font. */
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
