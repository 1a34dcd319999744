import { Icon, type IconProps } from './Icon';

export const StarsIcon = (props: IconProps) => (
  <Icon
    {...props}
    solid="M18 10q2.5 11.5 14 14-11.5 2.5-14 14-2.5-11.5-14-14 11.5-2.5 14-14zM38 4q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6zM38 32q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6z"
    box={24}
  />
);
