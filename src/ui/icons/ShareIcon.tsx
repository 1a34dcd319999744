import { isIos } from '@/platform/device';
import { Icon, type IconProps } from './Icon';
import { circle } from './outlines';

const BOX_WITH_ARROW = 'M24 30V5M15 13l9-8 9 8M15 20h-5v23h28V20h-5';
const JOINED_DOTS = `${circle(36, 10, 5)}${circle(11, 24, 5)}${circle(36, 38, 5)}M15.5 21.5l16-9M15.5 26.5l16 9`;

/** Uses each platform's own share icon; the browser gets Android's. */
export const ShareIcon = (props: IconProps) => (
  <Icon {...props} line={isIos() ? BOX_WITH_ARROW : JOINED_DOTS} />
);
