import type { LoadStatus } from '@/core/resource/loadStatus';
import { useIntl } from '@/intl/model/useIntl';
import { StyledCardRowText } from './StyledCardRowText';
import { StyledTag } from './StyledTag';
import { StyledTagContainer } from './StyledTagContainer';
import { StyledTagText } from './StyledTagText';

interface TagListProps {
  status?: LoadStatus;
  tags: readonly string[];
}

/** A card row's value as tags, or a dash if there are none. */
export function TagList({ status, tags }: TagListProps) {
  const { translate } = useIntl();
  if (status === 'failed') {
    return (
      <StyledCardRowText numberOfLines={null}>
        {translate('cvl_service_unavailable')}
      </StyledCardRowText>
    );
  }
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
