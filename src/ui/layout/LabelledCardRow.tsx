import type { ComponentType } from 'react';
import { useIntl } from '@/intl/model/useIntl';
import type { IconProps } from '@/ui/icons/Icon';
import { StyledCardRow, type StyledCardRowProps } from './StyledCardRow';
import { StyledCardRowIcon } from './StyledCardRowIcon';
import { StyledCardRowLabel } from './StyledCardRowLabel';

interface LabelledCardRowProps extends Omit<StyledCardRowProps, 'label'> {
  /** Gets the standard colour and size. Pass `icon` for any other. */
  Icon?: ComponentType<IconProps>;
  labelKey?: string;
}

/** A card row with a translated label. */
export function LabelledCardRow({ Icon, icon, labelKey, ...props }: LabelledCardRowProps) {
  const { translate } = useIntl();
  return (
    <StyledCardRow
      {...props}
      icon={Icon ? <StyledCardRowIcon icon={<Icon />} /> : icon}
      label={labelKey && <StyledCardRowLabel>{translate(labelKey)}</StyledCardRowLabel>}
    />
  );
}
