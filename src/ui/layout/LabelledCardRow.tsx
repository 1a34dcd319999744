import type { ComponentType } from 'react';
import { useIntl } from '@/intl/model/useIntl';
import type { IconProps } from '@/ui/icons/Icon';
import { StyledCardRow, type StyledCardRowProps } from './StyledCardRow';
import { StyledCardRowIcon } from './StyledCardRowIcon';
import { StyledCardRowLabel } from './StyledCardRowLabel';

interface LabelledCardRowProps
  extends Pick<StyledCardRowProps, 'children' | 'controls' | 'showSeparator'> {
  Icon?: ComponentType<IconProps>;
  labelKey?: string;
}

/** A card row with the standard icon and a translated label. */
export function LabelledCardRow({ Icon, labelKey, ...props }: LabelledCardRowProps) {
  const { translate } = useIntl();
  return (
    <StyledCardRow
      {...props}
      icon={Icon && <StyledCardRowIcon icon={<Icon />} />}
      label={labelKey && <StyledCardRowLabel>{translate(labelKey)}</StyledCardRowLabel>}
    />
  );
}
