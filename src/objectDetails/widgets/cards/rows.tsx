import type { ComponentProps } from 'react';
import { LabelledCardRow } from '@/ui/layout/LabelledCardRow';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { StyledTag } from '@/ui/layout/StyledTag';
import { StyledTagContainer } from '@/ui/layout/StyledTagContainer';
import { StyledTagText } from '@/ui/layout/StyledTagText';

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

export function TagsRow({ tags, ...props }: RowProps & { tags: readonly string[] }) {
  if (tags.length === 0) return <ValueRow {...props} text="" />;
  return (
    <LabelledCardRow {...props}>
      <StyledTagContainer>
        {tags.map((tag, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: tags are stateless and may repeat
          <StyledTag key={index}>
            <StyledTagText>{tag}</StyledTagText>
          </StyledTag>
        ))}
      </StyledTagContainer>
    </LabelledCardRow>
  );
}
