import type { ReactElement } from 'react';
import { StyledCard } from '@/ui/layout/StyledCard';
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
  buttonType?: LABEL_BUTTON_TYPES;
  disabled?: boolean;
  headline: string;
  /** How many lines a text may take; 0 stands for all that it needs. */
  numberOfLines?: number;
}

/** A card of options under a headline. */
export function LabelButtonGroup({
  buttons,
  buttonType = LABEL_BUTTON_TYPES.CHECKBOX,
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
      {buttons.map(({ count, icon, isActive, onPress, text }, index) => (
        <LabelButton
          buttonType={buttonType}
          count={count}
          disabled={disabled}
          icon={icon}
          isActive={isActive}
          isLastButton={index === buttons.length - 1}
          // biome-ignore lint/suspicious/noArrayIndexKey: users name colours themselves, two may be alike
          key={index}
          numberOfLines={numberOfLines}
          onPress={() => onPress?.()}
          text={text}
        />
      ))}
    </StyledCard>
  );
}
