import { Icon, type IconProps } from './Icon';

export const OtherWorkTachoIcon = (props: IconProps) => (
  <Icon {...props} line="M10 42l19-23M38 42 19 19M25 8l13 11-4 5-13-11zM23 8 10 19l4 5 6-5" />
);
