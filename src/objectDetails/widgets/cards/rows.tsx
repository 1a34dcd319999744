import type { ComponentProps } from 'react';
import { LabelledCardRow } from '@/ui/layout/LabelledCardRow';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { TagList } from '@/ui/layout/TagList';

type RowProps = Pick<ComponentProps<typeof LabelledCardRow>, 'Icon' | 'labelKey' | 'showSeparator'>;

interface ValueRowProps extends RowProps {
  highlight?: boolean;
  /** An empty string shows as a dash. */
  text: string;
}

/** Values wrap: half a row on a small phone would otherwise cut off a number's unit. */
export const ValueRow = ({ highlight, text, ...props }: ValueRowProps) => (
  <LabelledCardRow {...props}>
    <StyledCardRowText highlight={highlight} numberOfLines={null}>
      {text}
    </StyledCardRowText>
  </LabelledCardRow>
);

export const TagsRow = ({ status, tags, ...props }: RowProps & ComponentProps<typeof TagList>) => (
  <LabelledCardRow {...props}>
    <TagList status={status} tags={tags} />
  </LabelledCardRow>
);
