import { StyledCardRowText } from './StyledCardRowText';
import { StyledTag } from './StyledTag';
import { StyledTagContainer } from './StyledTagContainer';
import { StyledTagText } from './StyledTagText';

/** A card row's value as tags, or a dash if there are none. */
export function TagList({ tags }: { tags: readonly string[] }) {
  if (tags.length === 0) return <StyledCardRowText />;
  return (
    <StyledTagContainer>
      {tags.map((tag, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: tags are stateless and may repeat
        <StyledTag key={index}>
          <StyledTagText>{tag}</StyledTagText>
        </StyledTag>
      ))}
    </StyledTagContainer>
  );
}
