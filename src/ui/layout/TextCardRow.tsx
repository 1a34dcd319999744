import type { ComponentProps } from 'react';
import { LabelledCardRow } from './LabelledCardRow';
import { StyledCardRowText } from './StyledCardRowText';

interface TextCardRowProps extends Omit<ComponentProps<typeof LabelledCardRow>, 'children'> {
  numberOfLines?: number | null;
  text: string | null | undefined;
}

/** A labelled card row whose value is plain text. */
export const TextCardRow = ({ numberOfLines, text, ...props }: TextCardRowProps) => (
  <LabelledCardRow {...props}>
    <StyledCardRowText numberOfLines={numberOfLines}>{text}</StyledCardRowText>
  </LabelledCardRow>
);
