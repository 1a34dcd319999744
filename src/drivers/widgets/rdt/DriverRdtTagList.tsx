/*
 * Draws one tag for each allowance, with the same text on all of them. Used ones are struck
 * through and get another background. Sighted users tell them apart by that alone, so the
 * accessibility label adds the state in words.
 */
import { useIntl } from '@/intl/model/useIntl';
import { useTheme } from '@/theme/ThemeContext';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { StyledStrikeThroughTag } from '@/ui/layout/StyledStrikeThroughTag';
import { StyledTagContainer } from '@/ui/layout/StyledTagContainer';
import { StyledTagText } from '@/ui/layout/StyledTagText';

interface DriverRdtTagListProps {
  /** For each allowance, whether it has been used. */
  tagList: readonly boolean[];
  /**
   * Shared by all the tags and put before the state in their labels: “9h” would be read as “9h,
   * used” or “9h, available” in English.
   */
  tagText: string;
}

export function DriverRdtTagList({ tagList, tagText }: DriverRdtTagListProps) {
  const { translate } = useIntl();
  const { rdtTagBackgroundColor, rdtTagBackgroundColorUnavailable } = useTheme();
  // With no allowances, an empty text takes the place of the tag container.
  if (tagList.length === 0) return <StyledCardRowText />;
  return (
    <StyledTagContainer>
      {tagList.map((isUsed, index) => (
        <StyledStrikeThroughTag
          accessibilityLabel={`${tagText}, ${translate(isUsed ? 'app_allowance_used' : 'app_allowance_available')}`}
          accessibilityRole="image"
          accessible
          // biome-ignore lint/suspicious/noArrayIndexKey: the tags differ only in their position
          key={index}
          strikeThrough={isUsed}
          style={{
            backgroundColor: isUsed ? rdtTagBackgroundColorUnavailable : rdtTagBackgroundColor,
          }}
        >
          <StyledTagText>{tagText}</StyledTagText>
        </StyledStrikeThroughTag>
      ))}
    </StyledTagContainer>
  );
}
