import { Icon, type IconProps } from './Icon';

export const EngineIcon = (props: IconProps) => (
  <Icon
    {...props}
    line="M15 16h15l5 5h4v-4h4v20h-4v-4h-3l-5 7H19l-5-6h-4V21h5zM18 9h10M23 9v7M4 21v13M4 27.5h6"
  />
);
