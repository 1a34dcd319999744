import type { ReactElement } from 'react';
import { StyledCard } from '@/ui/layout/StyledCard';
import { StyledCardDescription } from '@/ui/layout/StyledCardDescription';
import { StyledCardHeader } from '@/ui/layout/StyledCardHeader';
import { LABEL_BUTTON_TYPES } from './buttonTypes';
import { LabelButton } from './LabelButton';

interface LabelButtonGroupEntry {
  count?: number;
  icon?: ReactElement;
  isActive?: boolean;
  onPress?: () => void;
  text: string;
}

interface LabelButtonGroupProps {
  buttons: readonly LabelButtonGroupEntry[];
  buttonTestId?: string;
  buttonType?: LABEL_BUTTON_TYPES;
  description?: string;
  disabled?: boolean;
  headline: string;
  /** Maximum lines per label; 0 means unlimited. */
  numberOfLines?: number;
}

export function LabelButtonGroup({
  buttons,
  buttonTestId,
  buttonType = LABEL_BUTTON_TYPES.CHECKBOX,
  description,
  disabled = false,
  headline,
  numberOfLines,
}: LabelButtonGroupProps) {
  const isRadioGroup = buttonType === LABEL_BUTTON_TYPES.RADIO;
  return (
    <StyledCard
      accessibilityLabel={headline}
      accessibilityRole={isRadioGroup ? 'radiogroup' : undefined}
    >
      <StyledCardHeader>{headline}</StyledCardHeader>
      {description ? <StyledCardDescription>{description}</StyledCardDescription> : null}
      {buttons.map(({ count, icon, isActive, onPress, text }, index) => (
        <LabelButton
          buttonType={buttonType}
          count={count}
          disabled={disabled}
          icon={icon}
          isActive={isActive}
          isLastButton={index === buttons.length - 1}
          // biome-ignore lint/suspicious/noArrayIndexKey: colour names are user-defined and may repeat
          key={index}
          numberOfLines={numberOfLines}
          onPress={() => onPress?.()}
          testId={buttonTestId}
          text={text}
        />
      ))}
    </StyledCard>
  );
}
