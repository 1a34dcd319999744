/*
 * Draws the shared `CAR` outline as it is, with nothing added.
 */
import { Icon, type IconProps } from './Icon';
import { CAR } from './outlines';

export const VehicleIcon = (props: IconProps) => <Icon {...props} line={CAR} />;
