/*
 * Renders a card row from an icon component and a translation key, building the elements that the
 * styled row expects.
 */
import type { ComponentType } from 'react';
import { useIntl } from '@/intl/model/useIntl';
import type { IconProps } from '@/ui/icons/Icon';
import { StyledCardRow, type StyledCardRowProps } from '@/ui/layout/StyledCardRow';
import { StyledCardRowIcon } from '@/ui/layout/StyledCardRowIcon';
import { StyledCardRowLabel } from '@/ui/layout/StyledCardRowLabel';

interface DriverCardRowProps
  extends Pick<StyledCardRowProps, 'children' | 'controls' | 'showSeparator'> {
  Icon?: ComponentType<IconProps>;
  labelKey?: string;
}

/**
 * Both are taken out of the props because the styled row wants finished elements. When one is
 * omitted, its slot stays empty, and the remaining props pass through unchanged.
 */
export function DriverCardRow({ Icon, labelKey, ...props }: DriverCardRowProps) {
  const { translate } = useIntl();
  return (
    <StyledCardRow
      {...props}
      icon={Icon && <StyledCardRowIcon icon={<Icon />} />}
      label={labelKey && <StyledCardRowLabel>{translate(labelKey)}</StyledCardRowLabel>}
    />
  );
}
