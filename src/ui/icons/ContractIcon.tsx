import { Icon, type IconProps } from './Icon';

export const ContractIcon = (props: IconProps) => (
  <Icon
    {...props}
    line="M22 43H12a4 4 0 0 1-4-4V9a4 4 0 0 1 4-4h22a4 4 0 0 1 4 4v15M16 15h14M16 24h9M28 37l5 5 9-10"
  />
);
