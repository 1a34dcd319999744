import { Icon, type IconProps } from './Icon';

export const CommuteTripIcon = (props: IconProps) => (
  <Icon
    {...props}
    fine="M17 44C9 37 4 32 4 25a13 13 0 0 1 26 0c0 7-5 12-13 19zM10 25l7-6 7 6M12.5 24v7h9v-7M37 24c-5-4.5-8-7.5-8-12a8 8 0 0 1 16 0c0 4.5-3 7.5-8 12zM34.5 15V9h5v6z"
    box={32}
  />
);
