import { Icon, type IconProps } from './Icon';

export const SleepingLettersIcon = (props: IconProps) => (
  <Icon {...props} line="M6 7h17L6 27h17M31 15h11L31 28h11M22 34h8l-8 9h8" />
);
