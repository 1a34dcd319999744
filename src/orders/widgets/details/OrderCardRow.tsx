import { useIntl } from '@/intl/model/useIntl';
import { StyledCardRow, type StyledCardRowProps } from '@/ui/layout/StyledCardRow';
import { StyledCardRowLabel } from '@/ui/layout/StyledCardRowLabel';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';

interface OrderCardRowProps extends Omit<StyledCardRowProps, 'label'> {
  labelKey: string;
  text?: string | null;
}

/** Shows `children`, or else `text` in full, or else a dash. */
export function OrderCardRow({ children, labelKey, text, ...props }: OrderCardRowProps) {
  const { translate } = useIntl();
  return (
    <StyledCardRow
      {...props}
      label={<StyledCardRowLabel>{translate(labelKey)}</StyledCardRowLabel>}
    >
      {children ?? <StyledCardRowText numberOfLines={null}>{text}</StyledCardRowText>}
    </StyledCardRow>
  );
}
